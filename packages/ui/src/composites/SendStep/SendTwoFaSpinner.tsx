import { observer } from "mobx-react-lite";
import { Modal } from "react-native";
import { ModalContainer, Spinner } from "../../controls";
import { useIsDimensions } from "../../theme";

/** Covers the screen while a confirmation is on its way. */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({ visible }: { visible: boolean }) {
  const isWide = useIsDimensions("lg");
  const spinner = (
    <ModalContainer>
      <Spinner />
    </ModalContainer>
  );
  if (isWide) {
    return visible ? spinner : null;
  }
  return (
    <Modal visible={visible} transparent statusBarTranslucent animationType="fade">
      {spinner}
    </Modal>
  );
});
