import { TouchableOpacity, variance } from "common/views";
import { RouteKind, useRoot, useStrings } from "core";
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
import { HeaderIconButton } from "./HeaderIconButton";
import { HeaderNavButton } from "./HeaderNavButton";
import { MainHeaderTab } from "./MainHeaderTab";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

type Pages = Pick<
  HeaderProps,
  "onReceivePress" | "onExchangePress" | "onSendPress" | "onHistoryPress" | "onDebugPress"
>;

interface Props
  extends Pages,
    Pick<HeaderProps, "onWalletsPress" | "onQrCodePress" | "activeHeaderTab" | "focusedMenu" | "toggleMenu"> {
  /** The last button, which each page shell has for itself. */
  tail: ReactNode;
}

/** The bar over every page of the wide layout. */
export const HeaderFrame = observer(function HeaderFrame({
  onWalletsPress,
  onQrCodePress,
  activeHeaderTab,
  focusedMenu,
  toggleMenu,
  tail,
  ...pages
}: Props) {
  const { appearance } = useRoot();
  const strings = useStrings();
  const { top } = useSafeAreaInsets();
  const { areNotificationsVisible } = useIsHeaderModalsFocused(focusedMenu);
  const tabs = useTabs(pages);
  const Logo = appearance.isDark ? TovrinWalletLogoWebSvg : TovrinWalletLogoWebDarkSvg;
  return (
    <Bar role="banner" style={{ paddingTop: Math.max(top, 5) }}>
      <Row>
        <TouchableOpacity
          testID="logo"
          activeOpacity={0.8}
          accessibilityLabel={DEFAULT_ROUTE_NAME}
          onPress={onWalletsPress}
        >
          <Logo />
        </TouchableOpacity>
        <Tabs>
          {tabs.map(
            ({ tab, title, page, disabled, onPress }) =>
              onPress && (
                <HeaderNavButton
                  key={tab}
                  tab={tab}
                  activeTab={activeHeaderTab}
                  title={title}
                  testID={getNavigationTestId(page)}
                  disabled={disabled}
                  onPress={onPress}
                />
              ),
          )}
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
            onPress={onQrCodePress}
          />
          {tail}
        </Buttons>
      </Row>
    </Bar>
  );
});

function useTabs({ onReceivePress, onExchangePress, onSendPress, onHistoryPress, onDebugPress }: Pages) {
  const { debug } = useRoot();
  const strings = useStrings();
  const { isExchangeAllowed } = useIsExchangeAllowed();
  const isSuspended = useIsSuspended();
  return [
    {
      tab: MainHeaderTab.Receive,
      title: strings["bottomTab.receive"],
      page: "PromptCryptoToReceive",
      onPress: onReceivePress,
    },
    {
      tab: MainHeaderTab.Exchange,
      title: strings["bottomTab.exchange"],
      page: "PromptSourceCryptoToExchange",
      disabled: isSuspended,
      onPress: isExchangeAllowed ? onExchangePress : undefined,
    },
    {
      tab: MainHeaderTab.Send,
      title: strings["bottomTab.send"],
      page: "PromptCryptoToSend",
      disabled: isSuspended,
      onPress: onSendPress,
    },
    {
      tab: MainHeaderTab.History,
      title: strings["bottomTab.history"],
      page: "ListHistory",
      onPress: onHistoryPress,
    },
    {
      tab: MainHeaderTab.Debug,
      title: "Debug",
      page: "Debug",
      onPress: debug.debugEnabled ? onDebugPress : undefined,
    },
  ];
}

const Bar = variance(View)(({ palette, select }) => ({
  root: {
    // Over the page, with its shadow.
    zIndex: 1,
    paddingBottom: 5,
    boxShadow: select("0px 2px 10px #00000014", "0px 2px 10px #00000040"),
    backgroundColor: palette.background,
  },
}));

const Row = variance(Container)(() => ({ root: { flexDirection: "row", alignItems: "center", height: 62 } }));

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
