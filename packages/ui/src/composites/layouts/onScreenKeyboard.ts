import { withTimeout, wrap } from "common";
import { KeyboardController } from "react-native-keyboard-controller";

export {
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from "react-native-keyboard-controller";
export { KeyboardSpacer } from "./KeyboardSpacer";

/** In milliseconds. */
const MAX_WAIT = 500;
const SETTLING_TIME = 100;

/** Calls `act`. If the keyboard is open, closes it first, and waits until the page has stopped moving. */
export function runAfterKeyboardDismiss(act: () => void): void {
  if (KeyboardController.isVisible()) {
    void wrap(() => withTimeout(KeyboardController.dismiss(), MAX_WAIT)).then(() =>
      setTimeout(act, SETTLING_TIME),
    );
  } else {
    act();
  }
}
