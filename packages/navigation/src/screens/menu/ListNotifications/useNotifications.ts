import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { NotificationsState } from "./NotificationsState";

/** Keeps the notifications current while they are in view. */
export function useNotifications() {
  const root = useRoot();
  const [state] = useState(() => new NotificationsState(root));
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state.timeoutFlag, state.refresh);
  return state;
}
