import { observer } from "mobx-react-lite";
import { Modal, StyleSheet, View } from "react-native";
import { ModalContainer, Spinner } from "../../controls";
import { useIsInView, useIsLong } from "../../helpers";
import { LOADER_DELAY } from "../../theme";
import { Overlay, useBackPress } from "../Overlay";

interface Props {
  visible: boolean;
  /** For who won't wait. */
  onBackPress?: () => void;
}

/**
 * Covers a screen while a confirmation is on its way, but no other one that a notification opens meanwhile. It takes all
 * presses at once, and is seen where that takes long.
 */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({ visible, onBackPress }: Props) {
  const isShown = useIsInView() && visible;
  const isLate = useIsLong(LOADER_DELAY, isShown);
  useBackPress(isShown, () => {});
  return (
    <>
      {isShown && (
        <Overlay>
          <View style={StyleSheet.absoluteFill} collapsable={false} />
        </Overlay>
      )}
      {/* One that fades away would keep the next code out of its field in browsers. */}
      {isLate && (
        <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onBackPress}>
          <ModalContainer>
            <Spinner />
          </ModalContainer>
        </Modal>
      )}
    </>
  );
});
