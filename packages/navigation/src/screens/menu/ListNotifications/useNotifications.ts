import { useRoot } from "core";
import { useState } from "react";
import { useLoadWithRetry } from "../../../loading";
import { NotificationsState } from "./NotificationsState";

/** Keeps the notifications up to date while they are visible. */
export function useNotifications() {
  const root = useRoot();
  const [state] = useState(() => new NotificationsState(root));
  useLoadWithRetry(state.timeoutFlag, state.refresh);
  return state;
}
