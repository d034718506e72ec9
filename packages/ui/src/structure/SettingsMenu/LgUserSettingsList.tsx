import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { useIsDimensions } from "../../theme";
import { MenuIcon, useMenuIconColor } from "./MenuIcon";
import { MenuScrollView } from "./MenuScrollView";
import { MENU_GROUPS, type MenuActions } from "./menuEntries";
import { LgUserSettingsScreenItem } from "./UserSettingsScreenItem";
import { useRepeatedPressGuard } from "./useRepeatedPressGuard";

/** The settings menu that drops down from the header of the wide layout. */
export const LgUserSettingsList = observer(function LgUserSettingsList(actions: MenuActions) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const getIconColor = useMenuIconColor(isWide, "icon1");
  const press = useRepeatedPressGuard();
  return (
    <MenuScrollView contentContainerStyle={{ gap: 50, paddingBottom: 50 }}>
      {MENU_GROUPS.map((entries) => (
        <View key={entries[0]?.testID}>
          {entries.map(({ text, Icon, testID, action, hasSubmenu, isDanger = false }, index) => (
            <LgUserSettingsScreenItem
              key={testID}
              testID={testID}
              icon={<MenuIcon Icon={Icon} color={getIconColor(isDanger)} framed={isWide} />}
              text={strings[text]}
              withArrow={hasSubmenu}
              danger={isWide && isDanger}
              last={index === entries.length - 1}
              onPress={() => press(actions[action])}
            />
          ))}
        </View>
      ))}
    </MenuScrollView>
  );
});
