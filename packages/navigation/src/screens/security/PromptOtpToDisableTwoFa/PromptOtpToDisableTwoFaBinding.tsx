import { asScreen } from "../../../way";
import { DisableTwoFa } from "./DisableTwoFa";

export const PromptOtpToDisableTwoFaBinding = asScreen(DisableTwoFa);
