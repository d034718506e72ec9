/*
 * Shows a network warning in a dialog 640 wide. Only this variant gives the body's button a test
 * ID; the bottom sheet leaves it unset.
 */
import { observer } from "mobx-react-lite";
import { Dialog } from "ui";
import { NetworkWarningBody } from "./NetworkWarningBody";
import type { NetworkWarningProps } from "./useBlockChainNetworkProps";

export const BlockchainNetworkWarningModal = observer(function BlockchainNetworkWarningModal(
  warning: NetworkWarningProps,
) {
  return (
    <Dialog width={640} hasLightBackdrop onClose={warning.onClose}>
      <NetworkWarningBody {...warning} buttonTestID="bc-overload-btn" />
    </Dialog>
  );
});
