import { LoadingIndicatorStatus } from "common";
import { observer } from "mobx-react-lite";
import { useIsInView } from "../../helpers";
import { Loader } from "../Loader";
import { DialogLayer, Overlay } from "../Overlay";

interface Props {
  visible: boolean;
  /** Lets the user leave before the answer has come. */
  onBackPress?: () => void;
}

/** Covers a screen while a confirmation is on its way, but not another screen that a notification opens meanwhile. */
export const SendTwoFaSpinner = observer(function SendTwoFaSpinner({
  visible,
  onBackPress = () => {},
}: Props) {
  return useIsInView() && visible ? (
    <Overlay>
      <DialogLayer onClose={onBackPress}>
        <Loader loadingStatus={LoadingIndicatorStatus.Active} />
      </DialogLayer>
    </Overlay>
  ) : null;
});
