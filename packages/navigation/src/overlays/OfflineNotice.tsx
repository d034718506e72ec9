import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useHasTakenLong } from "ui";
import { BottomNotice } from "./BottomNotice";

/** Milliseconds. */
const MAX_WAIT = 2000;

/** Says that nothing loads, and that the figures are not the latest ones. A connection that is back at once goes unnoticed. */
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
