import { observer } from "mobx-react-lite";
import { useContext, useEffect, useState } from "react";
import { Modal, StyleSheet, View } from "react-native";
import { ModalContainer, Spinner } from "../../controls";
import { IsCovered } from "../../theme";
import { Overlay, useBackPress } from "../Overlay";

/** Milliseconds. Most answers come before anybody could wonder. */
const PATIENCE = 400;

/** Covers the app while a confirmation is on its way. It takes all presses at once, and is seen where that takes long. */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({ visible }: { visible: boolean }) {
  const isCovered = useContext(IsCovered);
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!visible) {
      return;
    }
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [visible]);
  useBackPress(visible, () => {});
  return (
    <>
      {visible && (
        <Overlay>
          <View style={StyleSheet.absoluteFill} collapsable={false} />
        </Overlay>
      )}
      <Modal visible={visible && isLate && !isCovered} transparent statusBarTranslucent animationType="fade">
        <ModalContainer>
          <Spinner />
        </ModalContainer>
      </Modal>
    </>
  );
});
