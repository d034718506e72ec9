import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "../../theme";
import { MenuIcon, useMenuIconColor } from "./MenuIcon";
import { MenuScrollView } from "./MenuScrollView";
import { MENU_GROUPS, type MenuActions } from "./menuEntries";
import { SettingsGroup } from "./SettingsGroup";
import { UserSettingsScreenItem } from "./UserSettingsScreenItem";
import { useRepeatedPressGuard } from "./useRepeatedPressGuard";

/** The settings menu as a screen of the phone layout. */
export const UserSettingsList = observer(function UserSettingsList(actions: MenuActions) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const getIconColor = useMenuIconColor(isWide, "primary");
  const press = useRepeatedPressGuard();
  return (
    <Page contentContainerStyle={{ gap: 20, paddingBottom: 50 }}>
      {MENU_GROUPS.map((entries) => (
        <SettingsGroup key={entries[0]?.testID}>
          {entries.map(({ text, Icon, testID, action, isDanger = false }, index) => (
            <UserSettingsScreenItem
              key={testID}
              testID={testID}
              icon={<MenuIcon Icon={Icon} color={getIconColor(isDanger)} framed={isWide} />}
              text={strings[text]}
              withArrow={!isWide}
              danger={isWide && isDanger}
              last={index === entries.length - 1}
              onPress={() => press(actions[action])}
            />
          ))}
        </SettingsGroup>
      ))}
    </Page>
  );
});

const Page = variance(MenuScrollView)(({ palette }) => ({
  root: { flex: 1, padding: 16, backgroundColor: palette.uiPrimary },
}));
