/*
 * Wraps `DisableTwoFa` for its route, whose parameters become its props.
 */
import { withRouteParams } from "../../../appNavigation";
import { DisableTwoFa } from "./DisableTwoFa";

export const PromptOtpToDisableTwoFaBinding = withRouteParams(DisableTwoFa);
