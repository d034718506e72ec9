/*
 * Connects the notifications screen to the state from `useNotifications`.
 */
import { NotificationsScreen } from "./NotificationsScreen";
import { useNotifications } from "./useNotifications";

export function ListNotificationsBinding() {
  return <NotificationsScreen state={useNotifications()} />;
}
