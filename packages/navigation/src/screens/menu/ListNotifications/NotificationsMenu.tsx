/*
 * Renders a title row with a gear button above the list of notifications. The component gets one
 * notifications state from the hook and hands it to the list, which reads the items and asks for
 * more pages. The gear opens the notification settings through the app navigation.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Heading } from "ui";
import { GearSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { NotificationsScreen } from "./NotificationsScreen";
import { useNotifications } from "./useNotifications";

/** The notifications in the popup of the wide header. */
export const NotificationsMenu = observer(function NotificationsMenu() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { palette } = useTheme();
  // The hook creates the state once for each mount, so a popup that is mounted again starts
  // without items and shows the skeleton until the first page arrives.
  const state = useNotifications();
  return (
    <>
      <Top>
        <Title>{strings["headerNotificationsPopup.title"]}</Title>
        <TouchableOpacity
          accessibilityLabel={strings["userSettings.notifications.settings.title"]}
          hitSlop={10}
          onPress={() => appNavigation.open("ListNotificationSettings")}
        >
          <GearSvg color={palette.uiMain} />
        </TouchableOpacity>
      </Top>
      <NotificationsScreen state={state} />
    </>
  );
});

const Top = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));
