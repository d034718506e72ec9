/*
 * Shows the active sessions in a card, or asks about one of them in place of the list. A press on
 * another session opens the prompt step with its id, which comes back as `selectedSessionId`;
 * either answer leads back to the list step. The sessions come from the shared store, which
 * `SessionHolder` refreshes.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SafeAreaFlatList } from "ui";
import { BodyTag, CardHeader } from "ui/cards";
import { BlockTitle } from "../../security/SettingsBlock";
import { useSecuritySteps } from "../../security/steps";
import { SessionDeletionQuestion } from "../PromptSessionDeletion";
import { SessionRow, SessionSkeleton } from "../SessionRow";
import { ListBody, SessionsBox } from "./SessionsBox";

/** Where the user is signed in, or the question whether to end one of those sessions. */
export const SessionsActiveList = observer(function SessionsActiveList({
  selectedSessionId,
}: {
  /**
   * Set for the prompt step; the list step leaves it out.
   */
  selectedSessionId?: string;
}) {
  const { activeSessionsStore } = useRoot();
  const strings = useStrings();
  const steps = useSecuritySteps();
  const { current, other = [] } = activeSessionsStore;
  // Nothing is found before the sessions have loaded, or once the session has ended. The list then
  // shows even though the step is still the prompt.
  const selected = other.find(({ id }) => id === selectedSessionId);
  const toList = () => steps.backTo("ListActiveSessions");
  if (selected) {
    return (
      <>
        <CardHeader title={strings["secureSettingsScreen.activeSessions.endSession"]} />
        <BodyTag>
          <SessionDeletionQuestion
            session={selected}
            onDeletePress={() => {
              // Not awaited, so the card returns to the list at once.
              activeSessionsStore.delete(selected.id);
              toList();
            }}
            onCancelPress={toList}
          />
        </BodyTag>
      </>
    );
  }
  // The back button leaves the `focusedSessions` steps as a whole, so it also works where the list
  // stands in for a prompt. The box of the current session keeps its height, so the box of the
  // others is the one that shrinks and scrolls when space is short.
  return (
    <>
      <CardHeader
        title={strings["lgSecureSettingsScreen.sessionsActive"]}
        onBack={() => steps.leave("focusedSessions")}
      />
      <ListBody>
        <BlockTitle>{strings["secureSettingsScreen.activeSessions.current"]}</BlockTitle>
        <SessionsBox preventShrink>
          {current ? <SessionRow session={current} isActive /> : <SessionSkeleton />}
        </SessionsBox>
        {other.length > 0 && (
          <>
            <BlockTitle style={{ marginTop: 10 }}>
              {strings["secureSettingsScreen.activeSessions.others"]}
            </BlockTitle>
            <SessionsBox>
              <SafeAreaFlatList
                data={other}
                keyExtractor={({ id }) => id}
                renderItem={({ item }) => (
                  <SessionRow
                    session={item}
                    isActive
                    onPress={() => steps.open("PromptSessionDeletion", { sessionId: item.id })}
                  />
                )}
              />
            </SessionsBox>
          </>
        )}
      </ListBody>
    </>
  );
});
