/*
 * Shows the loaded notifications in a list, or a skeleton before the first page has arrived.
 * Pulling down refreshes the state, and reaching the end asks it for the next page.
 */
import { observer } from "mobx-react-lite";
import { CommonRefreshControl, FullSeparator, SafeAreaFlatList } from "ui";
import { NotificationListSkeleton } from "./NotificationListSkeleton";
import { NotificationsItem } from "./NotificationsItem";
import type { NotificationsState } from "./NotificationsState";

export const NotificationsScreen = observer(function NotificationsScreen({
  state,
}: {
  state: NotificationsState;
}) {
  // Only `undefined` leads to the skeleton. An empty array is truthy, so an account without
  // notifications gets an empty list.
  const items = state.getNotificationItems();
  return items ? (
    <SafeAreaFlatList
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <NotificationsItem data={item} testID={`${index + 1}_notification_item`} />
      )}
      ItemSeparatorComponent={FullSeparator}
      refreshControl={
        <CommonRefreshControl getIsRefreshing={state.getIsRefreshing} onRefresh={state.refresh} />
      }
      onEndReached={state.onEndReached}
    />
  ) : (
    <NotificationListSkeleton />
  );
});
