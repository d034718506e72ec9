/*
 * Renders a session history state as a list. The state supplies the rows and loads more of them
 * when the end is reached, while the parent supplies the spacing. Skeleton rows stand in as long
 * as there are no rows.
 */
import { observer } from "mobx-react-lite";
import { FullSeparator, SafeAreaFlatList, type SafeAreaFlatListProps } from "ui";
import { SessionRow, SessionSkeleton } from "../SessionRow";
import type { SessionHistoryBindingState } from "./SessionHistoryBindingState";

interface Props extends Pick<SafeAreaFlatListProps<unknown>, "insets" | "extra"> {
  state: SessionHistoryBindingState;
}

export const SessionsHistoryList = observer(function SessionsHistoryList({ state, ...space }: Props) {
  return (
    <SafeAreaFlatList
      {...space}
      data={state.sessionHistory}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SessionRow session={item} />}
      ItemSeparatorComponent={FullSeparator}
      ListEmptyComponent={SessionHistorySkeletonList}
      onEndReached={state.onEndReached}
    />
  );
});

/** Shown while the list is loading. After that, the list contains at least the current sign-in. */
function SessionHistorySkeletonList({ itemsCount = 6 }: { itemsCount?: number }) {
  // The list renders this without props, which gives six skeletons. They never change places, so
  // the index can serve as the key.
  return Array.from({ length: itemsCount }, (_, index) => <SessionSkeleton key={index} />);
}
