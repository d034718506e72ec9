/*
 * Connects the state of a new PIN to `PinScreen`, which shows the texts of the current step and
 * sends each change back through `state.setPin`.
 */
import { observer } from "mobx-react-lite";
import type { CreatePinProps } from "./CreatePinScreenState";
import { PinScreen } from "./PinScreen";
import { useCreatePinState } from "./useCreatePinState";

interface Props extends CreatePinProps {
  appVersion: string;
  onCancel: () => void;
  onErrorActionPress?: () => void;
}

/** A full screen that asks for a new PIN twice. */
export const CreatePinScreen = observer(function CreatePinScreen({
  appVersion,
  onCancel,
  onErrorActionPress,
  ...props
}: Props) {
  // `props` holds just `screenTexts` and `onSuccess` here, since the other three were taken out
  // above.
  const { state, texts } = useCreatePinState(props);
  return (
    <PinScreen
      appVersion={appVersion}
      texts={texts}
      getPin={state.getPin}
      setPin={state.setPin}
      getErrorShown={() => state.errorShown}
      onErrorActionPress={onErrorActionPress}
      onCancel={onCancel}
    />
  );
});
