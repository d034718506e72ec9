/*
 * Renders the entries of the settings on the left and the buttons for language, theme and signing
 * out on the right. An entry opens its screen through the app navigation, while the language and
 * theme buttons toggle a menu whose panel `SettingsLayout` draws. The current page determines
 * which entry is highlighted.
 */
import { variance } from "common/views";
import { RouteKind, type ScreenName, type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { useGoToSupport, XL_BREAKPOINT } from "ui";
import { AffiliateUserSVG, BellSvg, HelpSvg, type Icon, LimitsSvg, SecureSvg, UserSvg } from "ui/icons";
import { useAppNavigation } from "../../appNavigation";
import type { HeaderProps } from "../header";
import { SettingsMenuItem } from "./SettingsMenuItem";
import { BAR_PADDING, BUTTON_GAP, LanguageButton, SignOutButton, ThemeButton } from "./settingsBarButtons";

/**
 * The entries appear in this order. `text` is also the React key, so two entries must not share
 * it.
 */
const ENTRIES: readonly {
  text: TextKey;
  testID: string;
  Icon: Icon;
  /** The screen that the entry opens. The help entry has no `target`, because the help opens outside of the app. */
  target?: ScreenName;
}[] = [
  {
    text: "userSettings.profile",
    testID: "menu-profile",
    Icon: UserSvg,
    target: "ShowProfile",
  },
  {
    text: "userSettings.secure",
    testID: "menu-secure",
    Icon: SecureSvg,
    target: "ListSecuritySettings",
  },
  {
    text: "userSettings.limits",
    testID: "menu-limits",
    Icon: LimitsSvg,
    target: "ListLimits",
  },
  {
    text: "userSettings.notifications",
    testID: "menu-notifications",
    Icon: BellSvg,
    target: "ListNotificationSettings",
  },
  {
    text: "userSettings.affiliate.short",
    testID: "menu-affiliate",
    Icon: AffiliateUserSVG,
    target: "PromptAffiliateProgram",
  },
  { text: "userSettings.help", testID: "menu-help", Icon: HelpSvg },
];

/** The bar with which users switch between the pages of the settings. */
export const SettingsBar = observer(function SettingsBar({
  page,
  toggleMenu,
}: Pick<HeaderProps, "page" | "toggleMenu">) {
  // Not passed in by the layout, since signing out involves neither the page nor the header's
  // menus.
  const { authHelper } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const goToSupport = useGoToSupport();
  // An entry is active when its `target` equals the current page: on "ListLimits", that is the
  // limits entry. On a page that isn't a target, no entry is active. The order of the three
  // buttons matters, because `SettingsLayout` computes the position of each panel from the number
  // of buttons to the right of its own.
  return (
    <Bar testID="beside-page">
      <Entries>
        {ENTRIES.map(({ text, target, ...entry }) => (
          <SettingsMenuItem
            key={text}
            {...entry}
            title={strings[text]}
            active={target === page}
            onPress={target ? () => appNavigation.open(target) : goToSupport}
          />
        ))}
      </Entries>
      <LanguageButton testID="menu-language" onPress={() => toggleMenu(RouteKind.PROMPT_LANGUAGE_ROUTE)} />
      <ThemeButton testID="menu-theme" onPress={() => toggleMenu(RouteKind.PROMPT_THEME_ROUTE)} />
      <SignOutButton onPress={() => void authHelper.signOut({ reason: "PromptSignOutBinding" })} />
    </Bar>
  );
});

/**
 * The gap and padding are shared constants because `SettingsOverlay` places a copy of a button
 * exactly over the original. Literal values here would let the two drift apart.
 */
const Bar = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: BUTTON_GAP,
    padding: BAR_PADDING,
    borderRadius: 10,
    backgroundColor: palette.background,
  },
}));

/**
 * `flex: 1` takes up the width that the buttons leave, which keeps them at the right end of the
 * bar, where the panels expect them.
 */
const Entries = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 6,
    ...mediaQuery({ [XL_BREAKPOINT]: { marginRight: 15 } }),
  },
}));
