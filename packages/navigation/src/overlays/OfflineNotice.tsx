import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useHasTakenLong } from "ui";
import { BottomNotice } from "./BottomNotice";

/** Milliseconds without a connection before the notice appears. */
const MAX_WAIT = 2000;

/**
 * Tells the user that the app is offline. Until the connection is back, the screens may show outdated figures. The
 * notice doesn't appear if the connection comes back quickly.
 */
export const OfflineNotice = observer(function OfflineNotice() {
  const { isReadyToMakeRequests, isReadyToShowUserInterface } = useRoot().appStateHelper;
  const strings = useStrings();
  return useHasTakenLong(MAX_WAIT, isReadyToShowUserInterface && !isReadyToMakeRequests) ? (
    <BottomNotice
      title={strings["Error.no.internet.title"]}
      description={strings["Error.no.internet.description"]}
    />
  ) : null;
});
