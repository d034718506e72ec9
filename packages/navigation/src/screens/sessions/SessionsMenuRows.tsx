/*
 * Lists the four ways from the security settings to the IP addresses and sessions. Each row opens
 * its route through the app navigation in both layouts; only the frame and the titles depend on
 * the width.
 */
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { DevicesSvg, FileErrorSvg, FileTimeSvg, FileUploadSvg } from "ui/icons";
import { useAppNavigation } from "../../appNavigation";
import { SettingsRows } from "../../parts";

/** The rows of the security settings that open the lists of IP addresses and sessions. */
export const SessionsMenuRows = observer(function SessionsMenuRows() {
  const appNavigation = useAppNavigation();
  // Three of the rows have a separate title for the wide layout. The row for active sessions uses
  // the same text key in both.
  const isWide = useIsDimensions("lg");
  return (
    <SettingsRows
      framed={isWide}
      rows={[
        {
          title: isWide ? "lgSecureSettingsScreen.sessionsWhiteList" : "secureSettingsScreen.whiteListIp",
          Icon: FileUploadSvg,
          testID: "allow-ip-btn",
          onPress: () => appNavigation.open("ListAllowedIp"),
        },
        {
          title: isWide ? "lgSecureSettingsScreen.sessionsBlackList" : "secureSettingsScreen.blackListIp",
          Icon: FileErrorSvg,
          testID: "block-ip-btn",
          onPress: () => appNavigation.open("ListBlockedIp"),
        },
        {
          title: isWide ? "lgSecureSettingsScreen.sessionsHistory" : "secureSettingsScreen.history",
          Icon: FileTimeSvg,
          testID: "session-history-btn",
          onPress: () => appNavigation.open("ListSessionHistory"),
        },
        {
          title: "lgSecureSettingsScreen.sessionsActive",
          Icon: DevicesSvg,
          testID: "active-sessions-btn",
          // In the wide layout this route is a step of the sessions card, while the phone shows it
          // as a screen of its own.
          onPress: () => appNavigation.open("ListActiveSessions"),
        },
      ]}
    />
  );
});
