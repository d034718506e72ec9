/*
 * Connects `EnableTwoFa` to its route, whose parameters become its props.
 */
import { withRouteParams } from "../../../appNavigation";
import { EnableTwoFa } from "./EnableTwoFa";

export const PromptOtpToEnableTwoFaBinding = withRouteParams(EnableTwoFa);
