import { observer } from "mobx-react-lite";
import { Modal, StyleSheet, View } from "react-native";
import { ModalContainer, Spinner } from "../../controls";
import { useHasTakenLong, useIsScreenVisible } from "../../helpers";
import { LOADER_DELAY } from "../../theme";
import { Overlay, useBackPress } from "../Overlay";

/**
 * Blocks a screen while a confirmation or a change is being sent. Touches are blocked immediately, but the spinner only
 * becomes visible if the answer takes a while. If a notification opens another screen in the meantime, that screen
 * isn't blocked.
 *
 * Don't use a `DialogLayer` here. It would close the keyboard, which the user needs again if the server rejects their
 * one-time code.
 */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({ visible }: { visible: boolean }) {
  const isShown = useIsScreenVisible() && visible;
  const isLate = useHasTakenLong(LOADER_DELAY, isShown);
  useBackPress(isShown, () => {});
  return (
    <>
      {isShown && (
        <Overlay>
          <View style={StyleSheet.absoluteFill} collapsable={false} />
        </Overlay>
      )}
      {/*
       * Remove the modal instead of hiding it with its `visible` prop. In browsers, a modal that is hidden this way
       * fades out first, and the user can't type the next one-time code until it is gone.
       */}
      {isLate && (
        <Modal transparent statusBarTranslucent animationType="fade">
          <ModalContainer>
            <Spinner />
          </ModalContainer>
        </Modal>
      )}
    </>
  );
});
