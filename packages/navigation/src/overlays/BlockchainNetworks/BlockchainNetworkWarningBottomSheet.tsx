import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import type { NetworkWarningProps } from "./useBlockChainNetworkProps";
import { WarningBody } from "./WarningBody";

export const BlockchainNetworkWarningBottomSheet = observer(function BlockchainNetworkWarningBottomSheet(
  warning: NetworkWarningProps,
) {
  return (
    <BottomSheet title={warning.title} modalStyle={{ minHeight: 400 }} onClose={warning.onClose}>
      <WarningBody {...warning} />
    </BottomSheet>
  );
});
