/*
 * Chooses what the wide sessions card shows for its current step. The holder keeps both session
 * lists loaded and hands the step and the history on; without a step, the card shows its menu.
 * Active sessions reach their list through the shared store, while the history is passed down as a
 * prop.
 */
import { type Route, RouteKind } from "core";
import { observer } from "mobx-react-lite";
import { SecurityCard } from "../../security/steps";
import { IpListStep, IpSettingsKeeper } from "../ipLists";
import { useActiveSessionsBindingState } from "../ListActiveSessions";
import { type SessionHistoryBindingState, useSessionHistoryBindingState } from "../ListSessionHistory";
import { SessionsActiveList } from "./SessionsActiveList";
import { SessionsHistory } from "./SessionsHistory";
import { SessionsMenu } from "./SessionsMenu";

/** Sessions and lists of addresses in the wide settings: the steps that are screens on the phone. */
export const SessionHolder = observer(function SessionHolder() {
  // The result isn't needed, but the call is: it refreshes the store that `SessionsActiveList`
  // reads.
  useActiveSessionsBindingState();
  const history = useSessionHistoryBindingState();
  return (
    <IpSettingsKeeper>
      <SecurityCard card="focusedSessions" lists={LISTS}>
        {(step) => <SessionStep step={step} history={history} />}
      </SecurityCard>
    </IpSettingsKeeper>
  );
});

interface Props {
  step?: Route;
  history: SessionHistoryBindingState;
}

function SessionStep({ step, history }: Props) {
  if (!step) {
    return <SessionsMenu />;
  }
  switch (step.kind) {
    case RouteKind.LIST_ACTIVE_SESSIONS_ROUTE:
      return <SessionsActiveList />;
    // No sheet opens here. The list itself gives way to the question when it gets the id of an
    // existing session.
    case RouteKind.PROMPT_SESSION_DELETION:
      return <SessionsActiveList selectedSessionId={step.params.sessionId} />;
    case RouteKind.LIST_SESSION_HISTORY_ROUTE:
      return <SessionsHistory history={history} />;
    // The two kinds of IP lists in `LISTS` end up here.
    default:
      return <IpListStep step={step} />;
  }
}

const LISTS: readonly Route["kind"][] = [
  RouteKind.LIST_ACTIVE_SESSIONS_ROUTE,
  RouteKind.PROMPT_SESSION_DELETION,
  RouteKind.LIST_SESSION_HISTORY_ROUTE,
  RouteKind.LIST_ALLOWED_IPS_ROUTE,
  RouteKind.LIST_BLOCKED_IPS_ROUTE,
];
