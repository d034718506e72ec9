/*
 * Shows the sessions in a card, with the current one in the header of a scrolling list and the
 * others as its rows. Pressing a row opens the route for ending a session, which renders this same
 * component with a sessionId. If that id belongs to one of the other sessions, a confirmation
 * takes the place of the list.
 */
import type { OpaqueId } from "api";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BlockTitle, SafeAreaFlatList, SafeAreaInset, useBackPress } from "ui";
import { BodyTag, CardHeader, FramedRow } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import { useActiveSessionsBindingState } from "../ListActiveSessions";
import { SessionDeletionConfirmation } from "../PromptSessionDeletion";
import { SessionRow, SessionSkeleton } from "../SessionRow";

/** Lists the user's sessions, or asks whether to end one of them. */
export const SessionsActiveList = observer(function SessionsActiveList({
  sessionId,
}: {
  sessionId?: OpaqueId;
}) {
  const activeSessionsStore = useActiveSessionsBindingState();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // Until the sessions are loaded, the list is empty and a skeleton stands in for the current
  // session.
  const { current, other = [] } = activeSessionsStore;
  // The ids are compared as strings, so a different representation of the same id still matches.
  // The current session isn't searched, so it can't be ended here. Without a match, for example
  // because the session has already ended, the list appears.
  const selected = other.find(({ id }) => String(id) === String(sessionId));
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render. The flag limits the handler to the time when the confirmation is visible.
  useBackPress(selected !== undefined, appNavigation.back);
  if (selected) {
    return (
      <>
        <CardHeader title={strings["secureSettingsScreen.activeSessions.endSession"]} />
        <BodyTag>
          <SessionDeletionConfirmation
            session={selected}
            onDeletePress={() => {
              // The deletion isn't awaited, so the user returns to the list at once.
              activeSessionsStore.delete(selected.id);
              appNavigation.back();
            }}
            onCancelPress={appNavigation.back}
          />
        </BodyTag>
      </>
    );
  }
  return (
    <>
      <CardHeader
        title={strings["lgSecureSettingsScreen.sessionsActive"]}
        // Don't use `appNavigation.back` here. The screen for ending a session shows this list if the session has
        // already ended, and going back from there could open the list again.
        onBack={() => appNavigation.backTo("ListSecuritySettings")}
      />
      <SafeAreaFlatList
        insets={SafeAreaInset.NONE}
        contentContainerStyle={{ padding: 20 }}
        data={other}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <FramedRow isFirst={index === 0} isLast={index === other.length - 1}>
            <SessionRow
              session={item}
              isActive
              onPress={() => appNavigation.open("PromptSessionDeletion", { sessionId: item.id })}
            />
          </FramedRow>
        )}
        ListHeaderComponent={
          <>
            <Heading>{strings["secureSettingsScreen.activeSessions.current"]}</Heading>
            <FramedRow isFirst isLast>
              {current ? <SessionRow session={current} isActive /> : <SessionSkeleton />}
            </FramedRow>
            {other.length > 0 && (
              <Heading isSecond>{strings["secureSettingsScreen.activeSessions.others"]}</Heading>
            )}
          </>
        }
      />
    </>
  );
});

const Heading = variance(BlockTitle)(() => ({ root: { marginBottom: 10 }, isSecond: { marginTop: 20 } }));
