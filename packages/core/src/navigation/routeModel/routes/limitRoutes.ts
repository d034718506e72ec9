/*
 * Declares the routes for viewing, creating, updating and removing withdrawal limits. Each change
 * has a form or prompt step followed by a one-time code step, and the parameter constants are
 * shared so that both steps agree on keys. A link to a code step names another screen in
 * `linkOpens`: the limit itself for creating and updating, the list for removing.
 */
import type { RouteTable } from "../RouteDefinition";
import { decimal, integer, memoryOnly, oneOf, required, text } from "../routeParams";

/**
 * The members are numbered 0, 1 and 2 by position, and the removal routes carry that number under
 * "a". Reordering them would change the meaning of existing paths: 1 stands for CancelDelete.
 */
export enum LimitRemovalAction {
  Delete,
  CancelDelete,
  DeleteWaitingForActivationLimit,
}

export const WalletLimitPeriod = {
  Daily: "daily",
  Monthly: "monthly",
} as const;
export type WalletLimitPeriod = (typeof WalletLimitPeriod)[keyof typeof WalletLimitPeriod];

const walletId = required(text("w"));
const { Daily, Monthly } = WalletLimitPeriod;
const period = required(oneOf("p", [Daily, Monthly], Daily));
/**
 * The new limit prompt doesn't use this constant. It keeps its own optional `limit` in memory,
 * since the amount is settled only by the later steps.
 */
const limit = required(decimal("l"));
const currency = required(text("c"));
/**
 * Both removal steps take this same object, so the limit id and the chosen action pass unchanged
 * from the prompt to the code step.
 */
const removal = {
  limitId: required(text("id")),
  action: required(integer<LimitRemovalAction>("a")),
};

/** Withdrawal limits. */
export const limitRoutes = {
  LIST_LIMITS_ROUTE: { screen: "ListLimits", segment: "limits", below: "ListMenuCategories" },
  SHOW_LIMIT_ROUTE: {
    screen: "ShowLimit",
    segment: "limit",
    below: "ListMenuCategories",
    params: { walletId, period },
    wide: "limit",
  },
  PROMPT_NEW_LIMIT_ROUTE: {
    screen: "PromptNewLimit",
    segment: "newLimit",
    below: "ListMenuCategories",
    params: {
      walletId,
      currency,
      period,
      perOnePeriodOnly: memoryOnly<boolean>(),
      limit: memoryOnly<string>(),
    },
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: {
    screen: "PromptOtpToLimitCreate",
    segment: "otpToNewLimit",
    linkOpens: "ShowLimit",
    withoutAds: true,
    below: "ListMenuCategories",
    params: { walletId, period, limit },
    wide: "limitCode",
  },
  PROMPT_LIMIT_UPDATE_ROUTE: {
    screen: "PromptLimitUpdate",
    segment: "updateLimit",
    linkOpens: "ShowLimit",
    below: "ListMenuCategories",
    params: { walletId, period, limit, currency },
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: {
    screen: "PromptOtpToLimitUpdate",
    segment: "otpToUpdateLimit",
    linkOpens: "ShowLimit",
    withoutAds: true,
    below: { phone: "ListMenuCategories", wide: "ShowLimit" },
    params: { walletId, period, limit },
    wide: "limitCode",
  },
  PROMPT_LIMIT_REMOVAL_ROUTE: {
    screen: "PromptLimitRemoval",
    segment: "removeLimit",
    linkOpens: "ListLimits",
    below: "ListLimits",
    params: removal,
    wide: "limit",
  },
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: {
    screen: "PromptOtpToLimitRemoval",
    segment: "otpToRemoveLimit",
    linkOpens: "ListLimits",
    withoutAds: true,
    below: "ListMenuCategories",
    params: removal,
    wide: "limitCode",
  },
} as const satisfies RouteTable;
