import type { ScreenName } from "core";
import { WalletsTabSvg } from "ui/icons";
import { area, withAppName } from "../helpers";
import { FallBackBinding } from "../screens/general/FallBack";
import { PromptCloseAppBinding } from "../screens/general/PromptCloseApp";
import { PromptTutorialStartBinding } from "../screens/general/PromptTutorialStart";
import { ListWalletFilterOptionsBinding } from "../screens/wallets/ListWalletOptions";
import { ListWalletsBinding } from "../screens/wallets/ListWallets";
import type { PhoneRoute, PhoneTab } from "./PhoneRoute";

const wallets = area(() => import("../screens/wallets"));

/**
 * The screens that open over the tabs. A new screen needs its entry here and nothing else: what leads to it asks
 * whether it is there.
 */
export const phoneRoutes: Partial<Record<ScreenName, PhoneRoute>> = {
  FallBack: { component: FallBackBinding, title: "screenBaseTitle.home" },
  ListWalletOptions: { component: ListWalletFilterOptionsBinding, isModal: true },
  PromptNewWallet: {
    component: wallets("PromptNewWalletBinding"),
    title: withAppName("currencySelection.addCoin"),
    header: { title: "currencySelection.addCoin", withoutBorder: true },
  },
  PromptTutorialStart: { component: PromptTutorialStartBinding, isModal: true, isInstant: true },
  PromptCloseApp: { component: PromptCloseAppBinding, isModal: true },
};

/** The main screens, from left to right. */
export const phoneTabs: Partial<Record<ScreenName, PhoneTab>> = {
  ListWallets: {
    component: ListWalletsBinding,
    Icon: WalletsTabSvg,
    label: "bottomTab.wallets",
    title: withAppName("bottomTab.wallets"),
  },
};
