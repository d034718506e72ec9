import type { Haptics } from "core";
import { useCallback } from "react";
import { useGlobalWebNumberInput } from "ui";
import { FULL_PIN_LENGTH } from "./pinLengthAndLockout";

/**
 * Returns the functions that the keys on the screen call. In a browser, the hook also handles the keys of the keyboard.
 * With `haptics`, the phone vibrates at each press.
 */
export function usePinKeyHandlers(
  getPin: () => string,
  setPin: (pin: string) => void,
  haptics?: Pick<Haptics, "impact">,
) {
  const onNumberPress = useCallback(
    (digit: number) => {
      void haptics?.impact("light");
      const pin = getPin();
      if (pin.length < FULL_PIN_LENGTH) {
        setPin(`${pin}${digit}`);
      }
    },
    [getPin, setPin, haptics],
  );
  const onBackspacePress = useCallback(() => {
    void haptics?.impact("medium");
    setPin(getPin().slice(0, -1));
  }, [getPin, setPin, haptics]);

  useGlobalWebNumberInput(onNumberPress, onBackspacePress);
  return { onNumberPress, onBackspacePress };
}
