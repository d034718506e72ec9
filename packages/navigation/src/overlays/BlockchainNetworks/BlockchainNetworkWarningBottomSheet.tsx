/*
 * Shows a network warning in a bottom sheet at least 400 high. The title goes to the sheet as well
 * as to the body, which receives the whole warning.
 */
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { NetworkWarningBody } from "./NetworkWarningBody";
import type { NetworkWarningProps } from "./useBlockChainNetworkProps";

export const BlockchainNetworkWarningBottomSheet = observer(function BlockchainNetworkWarningBottomSheet(
  warning: NetworkWarningProps,
) {
  return (
    <BottomSheet title={warning.title} modalStyle={{ minHeight: 400 }} onClose={warning.onClose}>
      <NetworkWarningBody {...warning} />
    </BottomSheet>
  );
});
