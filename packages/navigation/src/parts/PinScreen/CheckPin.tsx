/*
 * Connects a PIN form with a keyboard through state that the caller owns. Key presses go through
 * `usePinKeyHandlers`, which gets both `getPin` and `setPin`, and the form reads the result back
 * as a number of filled places. Nothing here compares the PIN or reacts when it is complete.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { PinForm } from "./PinForm";
import { PinKeyboard } from "./PinKeyboard";
import { FULL_PIN_LENGTH } from "./pinLengthAndLockout";
import type { PinScreenTexts } from "./pinTexts";
import { usePinKeyHandlers } from "./usePinKeyHandlers";

interface Props {
  texts: PinScreenTexts;
  /**
   * A getter, so that the form and the key handlers can read the current PIN whenever they need
   * it.
   */
  getPin: () => string;
  setPin: (pin: string) => void;
  getErrorShown: () => boolean;
  onErrorActionPress?: () => void;
  smallText?: boolean;
}

/** Asks for a PIN inside a card. */
export const CheckPin = observer(function CheckPin({
  texts,
  getPin,
  setPin,
  getErrorShown,
  onErrorActionPress,
  smallText = true,
}: Props) {
  const keys = usePinKeyHandlers(getPin, setPin);
  return (
    <Column>
      <PinForm
        title={texts.title}
        getFilledLength={() => getPin().length}
        fullPinLength={FULL_PIN_LENGTH}
        hasError={getErrorShown()}
        errorText={texts.errorText}
        errorAction={texts.errorActionText}
        onErrorActionPress={onErrorActionPress}
        smallText={smallText}
      />
      <PinKeyboard {...keys} />
    </Column>
  );
});

/**
 * Keeps the form at the top and the keyboard at the bottom of the available height.
 */
const Column = variance(View)(() => ({
  root: { flex: 1, alignItems: "center", justifyContent: "space-between" },
}));
