import { useStrings } from "core";

/** The texts of one PIN step. Empty texts aren't shown. */
export interface PinScreenTexts {
  title: string;
  /**
   * The text of the back button. If it's empty, the button shows an arrow. Wide windows always show the arrow, and only
   * screen readers read this text.
   */
  backText: string;
  errorText: string;
  /** The text of the link under the error. */
  errorActionText: string;
}

/**
 * The texts of the two steps for a new PIN. Only `create` has an error text, because the user returns to this step if
 * the entries differ.
 */
export interface CreatePinTexts {
  create: PinScreenTexts;
  confirm: PinScreenTexts;
}

export function useCreatePinTexts(): PinScreenTexts {
  const strings = useStrings();
  return {
    title: strings["createPinScreen.create.title"],
    backText: strings["createPinScreen.create.goBack"],
    errorText: strings["createPinScreen.confirm.error"],
    errorActionText: "",
  };
}

export function useConfirmPinTexts(): PinScreenTexts {
  const strings = useStrings();
  return {
    title: strings["createPinScreen.confirm.title"],
    backText: strings["createPinScreen.confirm.goBack"],
    errorText: "",
    errorActionText: "",
  };
}

/**
 * Returns the texts of the step that asks for the current PIN. At sign-in, the back button signs the user out, and the
 * error depends on the server's answer.
 */
export function useCheckPinTexts(inApp = false): PinScreenTexts {
  const strings = useStrings();
  return {
    title: strings["checkPinScreen.title"],
    backText: inApp ? "" : strings["authErrorScreen.resignOut"],
    errorText: inApp ? strings["checkPinScreen.error"] : "",
    errorActionText: strings["checkPinScreen.errorAction"],
  };
}

export function useSecurePinTextsOld(): PinScreenTexts {
  const strings = useStrings();
  return {
    title: strings["setPinSecure.pinOld.title"],
    backText: "",
    errorText: strings["setPinSecure.pinOld.error"],
    errorActionText: strings["checkPinScreen.errorAction"],
  };
}

export function useSecurePinTextsNew(): PinScreenTexts {
  const strings = useStrings();
  return {
    title: strings["setPinSecure.pinNew.title"],
    backText: "",
    errorText: strings["setPinSecure.pinNew.error"],
    errorActionText: "",
  };
}
