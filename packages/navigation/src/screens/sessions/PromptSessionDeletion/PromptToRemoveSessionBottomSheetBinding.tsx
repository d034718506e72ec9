/*
 * Asks in a sheet whether to end the session whose id is in the route. The session is looked up in
 * the shared store, which this screen also refreshes, since the prompt can be open before the
 * sessions have loaded. Both answers close the sheet, and so does finding out that the session no
 * longer exists.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { PromptSheet, type ScreenProps, useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { useLoadWhenReady } from "../../../loading";
import { SessionDeletionConfirmation } from "./SessionDeletionConfirmation";

export const PromptToRemoveSessionBottomSheetBinding = observer(
  function PromptToRemoveSessionBottomSheetBinding({ route }: ScreenProps<"PromptSessionDeletion">) {
    const { activeSessionsStore } = useRoot();
    const strings = useStrings();
    const { sessionId } = route.params;
    const session = activeSessionsStore.other?.find(({ id }) => String(id) === String(sessionId));
    const { back: close } = useAppNavigation();

    // Stays `false` until a refresh has finished without being aborted. A store that hasn't loaded
    // yet has no matching session either, and that must not close the prompt.
    const [isRefreshed, setRefreshed] = useState(false);
    useLoadWhenReady(
      useCallback(
        (signal) => void activeSessionsStore.refresh().then(() => setRefreshed(!signal.aborted)),
        [activeSessionsStore],
      ),
    );
    // Leave if the session has already ended. This screen is invisible without a sheet, but it would still cover the
    // list and block all touches.
    useLeaveScreenWhen(isRefreshed && !session, close);

    return session ? (
      <PromptSheet title={strings["secureSettingsScreen.activeSessions.endSession"]} onClose={close}>
        <SessionDeletionConfirmation
          session={session}
          onDeletePress={() => {
            // The sheet closes without waiting for the deletion to finish.
            activeSessionsStore.delete(session.id);
            close();
          }}
          onCancelPress={close}
        />
      </PromptSheet>
    ) : null;
  },
);
