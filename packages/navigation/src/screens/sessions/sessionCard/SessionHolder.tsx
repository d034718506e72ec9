import type { Route } from "core";
import { SettingsCard, type StepViews } from "../../../appNavigation";
import { ipListSteps } from "../ipLists";
import { SessionHistoryStep } from "./SessionHistoryStep";
import { SessionsActiveList } from "./SessionsActiveList";
import { SessionsMenu } from "./SessionsMenu";

const STEPS: StepViews<"securitySessions"> = {
  LIST_ACTIVE_SESSIONS_ROUTE: SessionsActiveList,
  PROMPT_SESSION_DELETION_ROUTE: SessionsActiveList,
  LIST_SESSION_HISTORY_ROUTE: SessionHistoryStep,
  ...ipListSteps,
};

/** The card itself doesn't scroll in these views, because they can contain a scrolling list. */
const LISTS: readonly Route["kind"][] = [
  "LIST_ACTIVE_SESSIONS_ROUTE",
  "PROMPT_SESSION_DELETION_ROUTE",
  "LIST_SESSION_HISTORY_ROUTE",
  "LIST_ALLOWED_IPS_ROUTE",
  "LIST_BLOCKED_IPS_ROUTE",
];

/** The card for sessions and IP addresses in wide windows. On the phone, each of its `STEPS` is a separate screen. */
export function SessionHolder() {
  return <SettingsCard card="securitySessions" steps={STEPS} First={SessionsMenu} lists={LISTS} />;
}
