/*
 * Wraps `ChangeTwoFaSettings` for its route, whose parameters become its props.
 */
import { withRouteParams } from "../../../appNavigation";
import { ChangeTwoFaSettings } from "./ChangeTwoFaSettings";

export const PromptOtpToChangeTwoFaSettingsBinding = withRouteParams(ChangeTwoFaSettings);
