/*
 * Draws grey placeholder rows in the shape of a transaction row: a round logo, then two lines with
 * a block at either end. The list stacks several of them while there are no transactions to show.
 */
import { ScrollView, variance } from "common/views";
import { type ScrollViewProps, StyleSheet, View } from "react-native";
import { BaseSkeleton, SkeletonColor } from "ui";

/** A placeholder for a transaction. */
export function HistorySkeletonListItem() {
  return (
    <Row>
      <BaseSkeleton width={40} height={40} isRounded />
      <View style={styles.lines}>
        <View style={styles.line}>
          <BaseSkeleton width={110} />
          <BaseSkeleton width={120} />
        </View>
        <View style={styles.line}>
          <BaseSkeleton width={80} color={SkeletonColor.Light} />
          <BaseSkeleton width={80} color={SkeletonColor.Light} />
        </View>
      </View>
    </Row>
  );
}

/**
 * Accepts the `refreshControl` of the real list, so the user can pull to refresh before anything
 * has loaded. Index keys are enough, because the rows are identical and hold no state.
 */
export function HistorySkeletonList({
  itemsCount = 4,
  refreshControl,
}: { itemsCount?: number } & Pick<ScrollViewProps, "refreshControl">) {
  return (
    <ScrollView overScrollMode="never" refreshControl={refreshControl}>
      {Array.from({ length: itemsCount }, (_, index) => (
        <HistorySkeletonListItem key={index} />
      ))}
    </ScrollView>
  );
}

/**
 * The height matches the unscaled 75 in `getRowHeight`, so the placeholders resemble real rows.
 */
const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    height: 75,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const styles = StyleSheet.create({
  lines: { flex: 1, gap: 10 },
  line: { flexDirection: "row", justifyContent: "space-between" },
});
