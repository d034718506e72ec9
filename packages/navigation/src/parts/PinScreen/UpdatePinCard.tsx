/*
 * Connects the same two-step state as `CreatePinScreen` to `CheckPin` instead of a full screen. It
 * passes no cancel or error handler, and `onSuccess` reaches the state through `props`.
 */
import { observer } from "mobx-react-lite";
import { CheckPin } from "./CheckPin";
import type { CreatePinProps } from "./CreatePinScreenState";
import { useCreatePinState } from "./useCreatePinState";

interface Props extends CreatePinProps {
  smallText?: boolean;
}

/** Asks for a new PIN twice, inside a card. */
export const UpdatePinCard = observer(function UpdatePinCard({ smallText = false, ...props }: Props) {
  const { state, texts } = useCreatePinState(props);
  return (
    <CheckPin
      texts={texts}
      getPin={state.getPin}
      setPin={state.setPin}
      getErrorShown={() => state.errorShown}
      smallText={smallText}
    />
  );
});
