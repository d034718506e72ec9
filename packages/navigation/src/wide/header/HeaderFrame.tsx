/*
 * Draws the bar at the top of a wide page: the logo, the tabs, the notification and QR buttons,
 * and then whatever the caller passes as `tail`. The open popup comes in as `focusedMenu`, and the
 * bell asks for a change through `toggleMenu`, while the logo, the tabs and the QR button navigate
 * instead. `useTabs` decides which tabs appear, and `getHeaderTab` derives the highlighted one
 * from `page`, so a page that belongs to no tab highlights none.
 */
import { TouchableOpacity, variance } from "common/views";
import { RouteKind, type ScreenName, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  Container,
  DEFAULT_ROUTE_NAME,
  getNavigationTestId,
  useIsExchangeAllowed,
  useIsSuspended,
  XL_BREAKPOINT,
} from "ui";
import { BellSvg, QrSvg } from "ui/icons";
import { TovrinWalletLogoWebDarkSvg, TovrinWalletLogoWebSvg } from "ui/images";
import { useAppNavigation } from "../../appNavigation";
import { HeaderIconButton } from "./HeaderIconButton";
import { HeaderNavButton } from "./HeaderNavButton";
import { getHeaderTab, MainHeaderTab } from "./MainHeaderTab";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

interface Props extends HeaderProps {
  /** The last button, which differs between the main pages and the settings. */
  tail: ReactNode;
}

/** The header above every page of the wide layout. */
export const HeaderFrame = observer(function HeaderFrame({ page, focusedMenu, toggleMenu, tail }: Props) {
  const { appearance } = useRoot();
  const strings = useStrings();
  const { top } = useSafeAreaInsets();
  const { areNotificationsVisible } = useIsHeaderModalsFocused(focusedMenu);
  const appNavigation = useAppNavigation();
  const tabs = useTabs();
  const Logo = appearance.isDark ? TovrinWalletLogoWebSvg : TovrinWalletLogoWebDarkSvg;
  // The top padding is the safe area inset, but at least 5: an inset of 0 gives 5, and an inset of
  // 24 gives 24.
  return (
    <Bar role="banner" style={{ paddingTop: Math.max(top, 5) }}>
      <Row>
        <TouchableOpacity
          testID="logo"
          activeOpacity={0.8}
          accessibilityLabel={DEFAULT_ROUTE_NAME}
          onPress={() => appNavigation.open("ListWallets")}
        >
          <Logo />
        </TouchableOpacity>
        <Tabs>
          {tabs.map(({ target, ...tab }) => (
            <HeaderNavButton
              key={target}
              {...tab}
              activeTab={getHeaderTab(page)}
              testID={getNavigationTestId(target)}
              onPress={() => appNavigation.open(target)}
            />
          ))}
        </Tabs>
        <Buttons>
          <HeaderIconButton
            testID="main_notif_btn"
            label={strings["screenTitle.notifications"]}
            Icon={BellSvg}
            isOpen={areNotificationsVisible}
            onPress={() => toggleMenu(RouteKind.LIST_NOTIFICATIONS_ROUTE)}
          />
          <HeaderIconButton
            testID="main_qr_scan"
            label={strings["qrCodeScreen.title"]}
            Icon={QrSvg}
            onPress={() => appNavigation.open("ScanQrCodeScanner")}
          />
          {tail}
        </Buttons>
      </Row>
    </Bar>
  );
});

interface Tab {
  tab: MainHeaderTab;
  title: string;
  /**
   * Serves as the React key, the source of the test ID and the destination, so two tabs can't
   * share a target.
   */
  target: ScreenName;
  disabled?: boolean;
}

/** Returns the tabs that the user can see. Some of them may be disabled. */
function useTabs(): Tab[] {
  const { debug } = useRoot();
  const strings = useStrings();
  const { isExchangeAllowed } = useIsExchangeAllowed();
  // Suspension disables only Exchange and Send. Receive and History stay usable.
  const disabled = useIsSuspended();
  const { Receive, Exchange, Send, History, Debug } = MainHeaderTab;
  const tabs: Tab[] = [
    { tab: Receive, title: strings["bottomTab.receive"], target: "PromptCryptoToReceive" },
    { tab: Exchange, title: strings["bottomTab.exchange"], target: "PromptSourceCryptoToExchange", disabled },
    { tab: Send, title: strings["bottomTab.send"], target: "PromptCryptoToSend", disabled },
    { tab: History, title: strings["bottomTab.history"], target: "ListHistory" },
    { tab: Debug, title: "Debug", target: "Debug" },
  ];
  // Filtering keeps the order above, which is the order on the screen. If exchange isn't allowed
  // and debugging is off, Receive, Send and History remain.
  return tabs.filter(
    ({ tab }) => (tab !== Exchange || isExchangeAllowed) && (tab !== Debug || debug.debugEnabled),
  );
}

const Bar = variance(View)(({ palette, select }) => ({
  root: {
    // Render the header on top of the page, so that its shadow is visible.
    zIndex: 1,
    paddingBottom: 5,
    boxShadow: select("0px 2px 10px #00000014", "0px 2px 10px #00000040"),
    backgroundColor: palette.background,
  },
}));

/**
 * `GAP` in HeaderIconButton depends on this height: a centered button of 44 leaves (62 - 44) / 2 =
 * 9 below it, and the bar's bottom padding of 5 makes 14. Change them together, or the connector
 * no longer reaches from the button to the header's lower edge.
 */
const Row = variance(Container)(() => ({ root: { flexDirection: "row", alignItems: "center", height: 62 } }));

/**
 * The automatic margins center the tabs in the free space between the logo and the buttons. In the
 * `XL_BREAKPOINT` styles, the fixed right margin replaces one of them, so the free space goes to
 * the left of the tabs.
 */
const Tabs = variance(View)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    gap: 6,
    marginHorizontal: "auto",
    ...mediaQuery<ViewStyle>({ [XL_BREAKPOINT]: { gap: 15, marginRight: 120 } }),
  },
}));

const Buttons = variance(View)(({ mediaQuery }) => ({
  root: { flexDirection: "row", gap: 5, ...mediaQuery<ViewStyle>({ [XL_BREAKPOINT]: { gap: 15 } }) },
}));
