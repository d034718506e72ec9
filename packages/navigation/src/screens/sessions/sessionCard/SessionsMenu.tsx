import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag, CardHeader } from "ui/cards";
import { SessionsMenuRows } from "../SessionsMenuRows";

/** The first view of the card for sessions and IP addresses. */
export const SessionsMenu = observer(function SessionsMenu() {
  return (
    <>
      <CardHeader title={useStrings()["lgSecureSettingsScreen.sessionsTitle"]} />
      <BodyTag>
        <SessionsMenuRows />
      </BodyTag>
    </>
  );
});
