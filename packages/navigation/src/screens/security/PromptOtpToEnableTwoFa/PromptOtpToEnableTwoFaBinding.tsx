import { asScreen } from "../../../way";
import { EnableTwoFa } from "./EnableTwoFa";

export const PromptOtpToEnableTwoFaBinding = asScreen(EnableTwoFa);
