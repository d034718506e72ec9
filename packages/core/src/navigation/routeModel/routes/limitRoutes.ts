import type { WalletLimitPeriod } from "../../../wallets";
import type { RouteTable } from "../RouteDefinition";
import { decimal, integer, memory, required, text } from "../routeParams";

export enum LimitRemovalAction {
  Delete,
  CancelDelete,
  DeleteWaitingForActivationLimit,
}

const walletId = required(text("w"));
const period = required(text<WalletLimitPeriod>("p"));
const value = decimal("l");
const limit = required(value);
const currency = required(text("c"));
const removal = { limitId: required(text("id")), action: required(integer<LimitRemovalAction>("a")) };

/** Withdrawal limits. */
export const limitRoutes = {
  LIST_LIMITS_ROUTE: { screen: "ListLimits", segment: "limits" },
  SHOW_LIMIT_ROUTE: { screen: "ShowLimit", segment: "limit", params: { walletId, period }, wide: "limit" },
  PROMPT_NEW_LIMIT_ROUTE: {
    screen: "PromptNewLimit",
    segment: "newLimit",
    params: { walletId, currency, period, perOnePeriodOnly: memory<boolean>(), limit: value },
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: {
    screen: "PromptOtpToLimitCreate",
    segment: "otpToNewLimit",
    params: { walletId, period, limit },
    wide: "nothing",
  },
  PROMPT_LIMIT_UPDATE_ROUTE: {
    screen: "PromptLimitUpdate",
    segment: "updateLimit",
    params: { walletId, period, limit, currency },
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: {
    screen: "PromptOtpToLimitUpdate",
    segment: "otpToUpdateLimit",
    params: { walletId, period, limit },
    wide: "nothing",
  },
  PROMPT_LIMIT_REMOVAL_ROUTE: {
    screen: "PromptLimitRemoval",
    segment: "removeLimit",
    params: removal,
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: {
    screen: "PromptOtpToLimitRemoval",
    segment: "otpToRemoveLimit",
    params: removal,
    wide: "nothing",
  },
} as const satisfies RouteTable;
