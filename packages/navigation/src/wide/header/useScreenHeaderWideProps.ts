import { type FocusedParams, RouteKind, type ScreenName, useRoot } from "core";
import { useGoToSupport } from "ui";
import { type ScreenProps, useWay } from "../../way";
import { getHeaderTab, type MainHeaderTab } from "./MainHeaderTab";

/** What opens from the header over a page. */
export type HeaderPopup =
  | typeof RouteKind.LIST_MENU_CATEGORIES_ROUTE
  | typeof RouteKind.PROMPT_THEME_ROUTE
  | typeof RouteKind.PROMPT_LANGUAGE_ROUTE
  | typeof RouteKind.LIST_NOTIFICATIONS_ROUTE;

export interface HeaderProps {
  onWalletsPress: () => void;
  onReceivePress: () => void;
  onExchangePress: () => void;
  onSendPress: () => void;
  onHistoryPress: () => void;
  onDebugPress: () => void;
  onQrCodePress: () => void;
  onProfileSettings: () => void;
  onSecurityPress: () => void;
  onLimitsPress: () => void;
  onNotificationSettings: () => void;
  onAffiliatePress: () => void;
  onRatePress: () => void;
  onHelpPress: () => void;
  onLogoutPress: () => void;
  activeHeaderTab?: MainHeaderTab;
  /** The popup that is open. */
  focusedMenu?: RouteKind;
  /** Opens that popup in place of any other, or closes it. Without one it closes whatever is open. */
  toggleMenu: (popup?: HeaderPopup) => void;
}

/**
 * Everything that the header of a page does. Which popup is open stands in the parameters of the page: it stays with
 * the page when the user moves on or the layout changes.
 */
export function useScreenHeaderWideProps({
  route,
  isSettings = false,
}: Pick<ScreenProps<ScreenName>, "route"> & { isSettings?: boolean }): HeaderProps {
  const way = useWay();
  const open = (name: ScreenName) => () => way.open(name);
  const { authHelper } = useRoot();
  const focusedMenu = (route.params as FocusedParams | undefined)?.focusedHeader?.kind;

  return {
    onWalletsPress: open("ListWallets"),
    onReceivePress: open("PromptCryptoToReceive"),
    onExchangePress: open("PromptSourceCryptoToExchange"),
    onSendPress: open("PromptCryptoToSend"),
    onHistoryPress: open("ListHistory"),
    onDebugPress: open("Debug"),
    onQrCodePress: open("ScanQrCodeScanner"),
    onProfileSettings: open("ShowProfile"),
    onSecurityPress: open("ListSecuritySettings"),
    onLimitsPress: open("ListLimits"),
    onNotificationSettings: open("ListNotificationSettings"),
    onAffiliatePress: open("PromptAffiliateProgram"),
    onRatePress: open("PromptRate"),
    onHelpPress: useGoToSupport(),
    onLogoutPress: () => void authHelper.signOut({ reason: "useScreenHeaderWideProps" }),
    activeHeaderTab: getHeaderTab(route.name),
    focusedMenu,
    toggleMenu(popup) {
      const kind = popup === focusedMenu ? getPopupBehind(popup, isSettings) : popup;
      way.keep({ focusedHeader: kind && { kind } });
    },
  };
}

/** The choices of theme and language open from the menu, which the settings don't have. */
function getPopupBehind(popup: HeaderPopup | undefined, isSettings: boolean): HeaderPopup | undefined {
  const isChoice = popup === RouteKind.PROMPT_THEME_ROUTE || popup === RouteKind.PROMPT_LANGUAGE_ROUTE;
  return isChoice && !isSettings ? RouteKind.LIST_MENU_CATEGORIES_ROUTE : undefined;
}
