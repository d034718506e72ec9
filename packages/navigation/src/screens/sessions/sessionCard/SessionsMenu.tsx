import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag, CardHeader } from "ui/cards";
import { DevicesSvg, FileErrorSvg, FileTimeSvg, FileUploadSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { SettingsRows } from "../../../parts";

/** The first view of the card for sessions and IP addresses. */
export const SessionsMenu = observer(function SessionsMenu() {
  const strings = useStrings();
  const way = useAppNavigation();
  return (
    <>
      <CardHeader title={strings["lgSecureSettingsScreen.sessionsTitle"]} />
      <BodyTag>
        <SettingsRows
          framed
          rows={[
            {
              title: "lgSecureSettingsScreen.sessionsWhiteList",
              Icon: FileUploadSvg,
              testID: "allow-ip-btn",
              onPress: () => way.open("ListAllowedIp"),
            },
            {
              title: "lgSecureSettingsScreen.sessionsBlackList",
              Icon: FileErrorSvg,
              testID: "block-ip-btn",
              onPress: () => way.open("ListBlockedIp"),
            },
            {
              title: "lgSecureSettingsScreen.sessionsHistory",
              Icon: FileTimeSvg,
              testID: "session-history-btn",
              onPress: () => way.open("ListSessionHistory"),
            },
            {
              title: "lgSecureSettingsScreen.sessionsActive",
              Icon: DevicesSvg,
              testID: "active-sessions-btn",
              onPress: () => way.open("ListActiveSessions"),
            },
          ]}
        />
      </BodyTag>
    </>
  );
});
