import { asScreen } from "../../../appNavigation";
import { EnableTwoFa } from "./EnableTwoFa";

export const PromptOtpToEnableTwoFaBinding = asScreen(EnableTwoFa);
