/*
 * Turns a network's status message into display props and shows them in a dialog in wide windows
 * or a bottom sheet in narrow ones. Both get the same props, including the `onClose` that hides
 * the warning.
 */
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { BlockchainNetworkWarningBottomSheet } from "./BlockchainNetworkWarningBottomSheet";
import { BlockchainNetworkWarningModal } from "./BlockchainNetworkWarningModal";
import { type NetworkMessage, useBlockChainNetworkProps } from "./useBlockChainNetworkProps";

interface Props {
  context: NetworkMessage;
  hideModal: (time: number) => Promise<void>;
}

export const BlockchainNetworkWarningBinding = observer(function BlockchainNetworkWarningBinding({
  context,
  hideModal,
}: Props) {
  const warning = useBlockChainNetworkProps(context, hideModal);
  const isWide = useIsDimensions("lg");
  // A button text alone isn't worth a dialog, so at least a title, a description or an image is
  // needed.
  if (!warning.title && !warning.desc && !warning.img) {
    return null;
  }
  return isWide ? (
    <BlockchainNetworkWarningModal {...warning} />
  ) : (
    <BlockchainNetworkWarningBottomSheet {...warning} />
  );
});
