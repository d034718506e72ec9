import { asScreen } from "../../../way";
import { ChangeTwoFaSettings } from "./ChangeTwoFaSettings";

export const PromptOtpToChangeTwoFaSettingsBinding = asScreen(ChangeTwoFaSettings);
