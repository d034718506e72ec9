import type { Either, ErrorObject } from "common";
import { type PinError, PinErrorKind, urlLinks, useRoot } from "core";
import { type IObservableValue, observable, runInAction } from "mobx";
import { useState } from "react";
import { FULL_PIN_LENGTH, getLockoutText } from "./pinLengthAndLockout";
import type { PinScreenTexts } from "./pinTexts";

interface PinDisplay {
  showError: boolean;
  /** Shown instead of the usual error text. */
  errorText?: string;
}

type Validate = (pin: string) => Promise<Either<unknown, ErrorObject | PinError>>;

/**
 * Stores the PIN that the user is entering, checks the PIN as soon as it is complete, and stores the error. Only use
 * this in observer components.
 */
export function useCheckPinContainer(
  validate: Validate,
  onValid: (pin: string) => unknown,
  texts: PinScreenTexts,
) {
  const { externalLocation } = useRoot();
  const [{ display, pin }] = useState(() => ({
    display: observable.box<PinDisplay>({ showError: false }, { deep: false }),
    pin: observable.box(""),
  }));
  const { errorText = texts.errorText } = display.get();
  return {
    texts: { ...texts, errorText },
    getPinCode: () => pin.get(),
    setPinCode: useSetPin(validate, onValid, display, pin),
    getErrorShown: () => display.get().showError,
    onErrorActionPress: () => void externalLocation.open(urlLinks.supportPin),
  };
}

/** Returns a function to call after each key press, with all digits that the user has entered so far. */
export function useSetPin(
  validate: Validate,
  onValid: (pin: string) => unknown,
  display: IObservableValue<PinDisplay>,
  pin: IObservableValue<string>,
): (text: string) => Promise<void> {
  const root = useRoot();
  return async (text) => {
    runInAction(() => {
      pin.set(text);
      display.set({ ...display.get(), showError: false });
    });
    if (text.length !== FULL_PIN_LENGTH) {
      return;
    }
    const answer = await validate(text);
    let refusal: PinDisplay | undefined;
    if (answer.success) {
      onValid(text);
    } else if (answer.left.kind === PinErrorKind.PinNotSet) {
      root.flashMessage.showMessage({ title: "error.pinNotSet", variant: "danger", staysAfterSignOut: true });
      await root.authHelper.signOut({ reason: "Pin not set" });
    } else {
      refusal = { showError: true, errorText: getLockoutText(root, answer.left) };
    }
    runInAction(() => {
      pin.set("");
      if (refusal) {
        display.set(refusal);
      }
    });
  };
}
