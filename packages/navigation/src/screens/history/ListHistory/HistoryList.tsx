import { type AggregationItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CommonRefreshControl, SafeAreaFlatList, type SafeAreaFlatListProps, useIsDimensions } from "ui";
import { EmptyHistoryList } from "../../../parts";
import { HistorySkeletonList, HistorySkeletonListItem } from "../HistorySkeletonList";
import { getRowHeight, HistoryListItem } from "./HistoryListItem";
import type { HistoryState } from "./HistoryState";

interface Props
  extends Omit<
    SafeAreaFlatListProps<AggregationItem>,
    "data" | "keyExtractor" | "renderItem" | "getItemLayout"
  > {
  state: HistoryState;
  onPress: (item: AggregationItem) => void;
}

export const HistoryList = observer(function HistoryList({ state, onPress, ...others }: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const items = state.getHistoryItems();
  const [initialPosition] = useState(state.scrollPosition);
  const renderItem = useCallback(
    ({ item, index }: { item: AggregationItem; index: number }) => (
      <HistoryListItem item={item} index={index} testID={`history-${index + 1}-item`} onPress={onPress} />
    ),
    [onPress],
  );
  const refreshControl = (
    <CommonRefreshControl getIsRefreshing={state.getIsRefreshing} onRefresh={state.refresh} />
  );
  if (!items) {
    return <HistorySkeletonList itemsCount={isWide ? 6 : 4} refreshControl={refreshControl} />;
  }
  if (items.length === 0) {
    return (
      <EmptyHistoryList
        title={strings["emptyHistoryScreen.title"]}
        description={strings["emptyHistoryScreen.description"]}
      />
    );
  }
  return (
    <SafeAreaFlatList
      data={items}
      keyExtractor={getKey}
      renderItem={renderItem}
      getItemLayout={getRowLayout}
      initialScrollIndex={initialPosition}
      onScroll={({ nativeEvent }) => {
        state.scrollPosition = nativeEvent.contentOffset.y / getRowHeight();
      }}
      // Keep the visible rows in place when new ones appear above them, unless the user is at the top of the list.
      maintainVisibleContentPosition={TOP}
      style={state.getIsOutdated() && styles.outdated}
      refreshControl={refreshControl}
      onEndReached={state.onEndReached}
      ListFooterComponent={<HistoryListFooter state={state} />}
      {...others}
    />
  );
});

/** Shown while there are more transactions to load. */
const HistoryListFooter = observer(function HistoryListFooter({ state }: { state: HistoryState }) {
  return state.getHasMore() ? (
    // Only render the skeleton while a page loads. Before that, the skeleton would be out of view but still animated.
    <View style={{ height: getRowHeight() }}>{state.getIsExtending() && <HistorySkeletonListItem />}</View>
  ) : null;
});

/** The transaction's id isn't unique, because a transaction between two of the user's wallets has two rows. */
function getKey({ id, walletId }: AggregationItem): string {
  return `${id}@${walletId}`;
}

function getRowLayout(_items: unknown, index: number) {
  const length = getRowHeight();
  return { length, offset: length * index, index };
}

const TOP = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

const styles = StyleSheet.create({ outdated: { opacity: 0.4 } });
