import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import type { WalletLimit } from "api";
import { hasRouteInHistory, ROOT, type ScreenParams, WalletLimitPeriod } from "core";
import type { LimitInfoActions } from "./figures";

/** What can follow the list: a screen on the phone, a card in wide windows. */
export type LimitStep =
  | "ShowLimit"
  | "PromptNewLimit"
  | "PromptLimitUpdate"
  | "PromptLimitRemoval"
  | "PromptOtpToLimitCreate"
  | "PromptOtpToLimitUpdate"
  | "PromptOtpToLimitRemoval";

export type OpenLimitStep = <Name extends LimitStep>(name: Name, params: ScreenParams[Name]) => void;

/** Where the buttons under the limits of a wallet lead. */
export function createLimitActions(
  { walletId, currency }: { walletId: string; currency: string },
  open: OpenLimitStep,
): LimitInfoActions {
  return {
    onCreatePress: (period) => open("PromptNewLimit", { walletId, currency, period, perOnePeriodOnly: true }),
    onChangePress: ({ limit, period }) => open("PromptLimitUpdate", { walletId, currency, period, limit }),
    onRemovalPress: ({ id }, action) => open("PromptLimitRemoval", { limitId: id, action }),
  };
}

/** A wallet whose limits are not in force, or not yet, opens the form for a new one. */
export function openWallet(
  { walletId, currency }: { walletId: string; currency: { code: string } },
  limit: WalletLimit | undefined,
  open: OpenLimitStep,
): void {
  if (limit) {
    open("ShowLimit", { walletId, period: limit.period });
  } else {
    open("PromptNewLimit", { walletId, currency: currency.code, period: WalletLimitPeriod.Daily });
  }
}

interface PhoneNavigation {
  dispatch(action: (state: NavigationState) => NavigationAction): void;
}

/** The phone's list of limits with nothing but the tabs below it. */
const LIST_ALONE = CommonActions.reset({ index: 1, routes: [{ name: ROOT }, { name: "ListLimits" }] });

/** The phone's way back after a change. */
export function goBackToLimits(navigation: PhoneNavigation): void {
  navigation.dispatch((state) =>
    hasRouteInHistory(state, "ListLimits")
      ? CommonActions.navigate("ListLimits", undefined, { pop: true })
      : LIST_ALONE,
  );
}

/** The same from a sheet: the list takes its place, so that the wallet is still one step back. */
export function goOnToLimits(navigation: PhoneNavigation): void {
  navigation.dispatch((state) =>
    hasRouteInHistory(state, "ListLimits") ? StackActions.replace("ListLimits") : LIST_ALONE,
  );
}
