import { observer } from "mobx-react-lite";
import { Dialog } from "ui";
import type { NetworkWarningProps } from "./useBlockChainNetworkProps";
import { WarningBody } from "./WarningBody";

export const BlockchainNetworkWarningModal = observer(function BlockchainNetworkWarningModal(
  warning: NetworkWarningProps,
) {
  return (
    <Dialog width={640} onClose={warning.onClose}>
      <WarningBody {...warning} buttonTestID="bc-overload-btn" />
    </Dialog>
  );
});
