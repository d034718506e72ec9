import { useRoot } from "core";
import { useState } from "react";
import { useRetryUntilLoaded } from "../../../loading";
import { NotificationsState } from "./NotificationsState";

/** Keeps the notifications up to date while they are visible. */
export function useNotifications() {
  const root = useRoot();
  const [state] = useState(() => new NotificationsState(root));
  useRetryUntilLoaded(state.refresh);
  return state;
}
