import { useRoot } from "core";
import { useState } from "react";
import { useLoadWithRetryPrompt } from "../../../loading";
import { NotificationsState } from "./NotificationsState";

/** Keeps the notifications up to date while they are visible. */
export function useNotifications() {
  const root = useRoot();
  const [state] = useState(() => new NotificationsState(root));
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  return state;
}
