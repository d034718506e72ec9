import { variance } from "common/views";
import { type ScreenName, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { XL_BREAKPOINT } from "ui";
import { AffiliateUserSVG, BellSvg, HelpSvg, type Icon, LimitsSvg, SecureSvg, UserSvg } from "ui/icons";
import type { HeaderProps } from "../header";
import { BAR_PADDING, BUTTON_GAP, LanguageButton, SignOutButton, ThemeButton } from "./barButtons";
import { SettingsMenuItem } from "./SettingsMenuItem";

type Actions = Pick<
  HeaderProps,
  | "onProfileSettings"
  | "onSecurityPress"
  | "onLimitsPress"
  | "onNotificationSettings"
  | "onAffiliatePress"
  | "onHelpPress"
>;

interface Props extends Actions {
  /** The page below the bar. */
  page: ScreenName;
  onLanguageMenuPress: () => void;
  onThemeMenuPress: () => void;
  onSignOut: () => void;
}

const ENTRIES: readonly {
  text: TextKey;
  testID: string;
  Icon: Icon;
  action: keyof Actions;
  page?: ScreenName;
}[] = [
  {
    text: "userSettings.profile",
    testID: "menu-profile",
    Icon: UserSvg,
    action: "onProfileSettings",
    page: "ShowProfile",
  },
  {
    text: "userSettings.secure",
    testID: "menu-secure",
    Icon: SecureSvg,
    action: "onSecurityPress",
    page: "ListSecuritySettings",
  },
  {
    text: "userSettings.limits",
    testID: "menu-limits",
    Icon: LimitsSvg,
    action: "onLimitsPress",
    page: "ListLimits",
  },
  {
    text: "userSettings.notifications",
    testID: "menu-notifications",
    Icon: BellSvg,
    action: "onNotificationSettings",
    page: "ListNotificationSettings",
  },
  {
    text: "userSettings.affiliate.short",
    testID: "menu-affiliate",
    Icon: AffiliateUserSVG,
    action: "onAffiliatePress",
    page: "PromptAffiliateProgram",
  },
  { text: "userSettings.help", testID: "menu-help", Icon: HelpSvg, action: "onHelpPress" },
];

/** Leads from one page of the settings to the others. */
export const SettingsBar = observer(function SettingsBar({
  page,
  onLanguageMenuPress,
  onThemeMenuPress,
  onSignOut,
  ...actions
}: Props) {
  const strings = useStrings();
  return (
    <Bar testID="beside-page">
      <Entries>
        {ENTRIES.map((entry) => (
          <SettingsMenuItem
            key={entry.testID}
            testID={entry.testID}
            Icon={entry.Icon}
            title={strings[entry.text]}
            active={entry.page === page}
            onPress={actions[entry.action]}
          />
        ))}
      </Entries>
      <LanguageButton testID="menu-language" onPress={onLanguageMenuPress} />
      <ThemeButton testID="menu-theme" onPress={onThemeMenuPress} />
      <SignOutButton onPress={onSignOut} />
    </Bar>
  );
});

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

const Entries = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 6,
    ...mediaQuery({ [XL_BREAKPOINT]: { marginRight: 15 } }),
  },
}));
