import type { Either, ErrorObject } from "common";
import { type PinError, PinErrorKind, urlLinks, useRoot } from "core";
import { type IObservableValue, observable, runInAction } from "mobx";
import { useState } from "react";
import { FULL_PIN_LENGTH, getLockoutText } from "./pin";
import type { PinScreenTexts } from "./pinTexts";

interface PinDisplay {
  showError: boolean;
  texts: PinScreenTexts;
}

type Validate = (pin: string) => Promise<Either<unknown, ErrorObject | PinError>>;

/** For observing views: keeps a PIN that is checked with its last digit, and what was wrong with the one before. */
export function useCheckPinContainer(
  validate: Validate,
  onValid: (pin: string) => unknown,
  texts: PinScreenTexts,
) {
  const { externalLocation } = useRoot();
  const [{ display, pin }] = useState(() => ({
    display: observable.box<PinDisplay>({ showError: false, texts }, { deep: false }),
    pin: observable.box(""),
  }));
  return {
    texts: display.get().texts,
    getPinCode: () => pin.get(),
    setPinCode: useSetPin(validate, onValid, display, pin),
    getErrorShown: () => display.get().showError,
    onErrorActionPress: () => void externalLocation.open(urlLinks.supportPin),
  };
}

/** What a key press does to the PIN of a container. */
export function useSetPin(
  validate: Validate,
  onValid: (pin: string) => unknown,
  display: IObservableValue<PinDisplay>,
  pin: IObservableValue<string>,
): (text: string) => Promise<void> {
  const root = useRoot();
  const [wrongPinText] = useState(display.get().texts.errorText);
  return async (text) => {
    runInAction(() => {
      pin.set(text);
      display.set({ ...display.get(), showError: false });
    });
    if (text.length !== FULL_PIN_LENGTH) {
      return;
    }
    const answer = await validate(text);
    let errorText: string | undefined;
    if (answer.success) {
      onValid(text);
    } else if (answer.left.kind === PinErrorKind.PinNotSet) {
      root.flashMessage.showMessage({ title: "error.pinNotSet", variant: "danger", staysAfterSignOut: true });
      await root.authHelper.signOut({ reason: "Pin not set" });
    } else {
      errorText = getLockoutText(root, answer.left) ?? wrongPinText;
    }
    runInAction(() => {
      pin.set("");
      if (errorText !== undefined) {
        display.set({ showError: true, texts: { ...display.get().texts, errorText } });
      }
    });
  };
}
