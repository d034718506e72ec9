import { asScreen } from "../../../appNavigation";
import { ChangeTwoFaSettings } from "./ChangeTwoFaSettings";

export const PromptOtpToChangeTwoFaSettingsBinding = asScreen(ChangeTwoFaSettings);
