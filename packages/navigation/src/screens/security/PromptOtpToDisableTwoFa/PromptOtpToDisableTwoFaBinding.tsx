import { asScreen } from "../../../appNavigation";
import { DisableTwoFa } from "./DisableTwoFa";

export const PromptOtpToDisableTwoFaBinding = asScreen(DisableTwoFa);
