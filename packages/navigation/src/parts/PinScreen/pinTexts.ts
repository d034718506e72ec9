import { useStrings } from "core";

/** The texts of one PIN step. An empty one is not shown. */
export interface PinScreenTexts {
  title: string;
  /** Without it, the way back is an arrow. */
  backText: string;
  errorText: string;
  /** A link below the error. */
  errorActionText: string;
}

/** The texts of the two steps that make a new PIN. Only the first can report that they differ. */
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

/** At sign-in the way back signs out, and the error depends on the server's answer. */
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
