import { observer } from "mobx-react-lite";
import { useContext } from "react";
import { Modal, StyleSheet, View } from "react-native";
import { ModalContainer, Spinner } from "../../controls";
import { useIsLong } from "../../helpers";
import { IsCovered, LOADER_DELAY } from "../../theme";
import { Overlay, useBackPress } from "../Overlay";

interface Props {
  visible: boolean;
  /** For who won't wait. */
  onBackPress?: () => void;
}

/** Covers the app while a confirmation is on its way. It takes all presses at once, and is seen where that takes long. */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({ visible, onBackPress }: Props) {
  const isCovered = useContext(IsCovered);
  const isLate = useIsLong(LOADER_DELAY, visible);
  useBackPress(visible, () => {});
  return (
    <>
      {visible && (
        <Overlay>
          <View style={StyleSheet.absoluteFill} collapsable={false} />
        </Overlay>
      )}
      {/* One that fades away would keep the next code out of its field in browsers. */}
      {isLate && !isCovered && (
        <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onBackPress}>
          <ModalContainer>
            <Spinner />
          </ModalContainer>
        </Modal>
      )}
    </>
  );
});
