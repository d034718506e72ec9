/*
 * Draws `itemCount` identical rows, each with a rounded placeholder for the picture and two bars
 * for the texts. The caller's refresh control is passed on to the scroll view around them.
 */
import { ScrollView, variance } from "common/views";
import { type ScrollViewProps, View } from "react-native";
import { BaseSkeleton, SkeletonColor } from "../../controls";

/** Placeholders for the rows of a currency picker that is still loading. */
export function CurrencySkeletonList({
  itemCount = 1,
  refreshControl,
}: { itemCount?: number } & Pick<ScrollViewProps, "refreshControl">) {
  // The index can serve as the key, because the rows are identical and are not reordered. An
  // `itemCount` of 0 leaves the scroll view empty.
  return (
    <ScrollView overScrollMode="never" refreshControl={refreshControl}>
      {Array.from({ length: itemCount }, (_, index) => (
        <Row key={index}>
          <BaseSkeleton isRounded width={40} height={40} />
          <Texts>
            <BaseSkeleton width={55} height={20} gap={5} />
            <BaseSkeleton width={105} height={15} color={SkeletonColor.Light} />
          </Texts>
        </Row>
      ))}
    </ScrollView>
  );
}

/**
 * With a picture 40 high, a row takes at least 14 + 40 + 14 + 1 = 69.
 */
const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 14,
    paddingLeft: 15,
    paddingRight: 25,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Texts = variance(View)(() => ({ root: { marginLeft: 15 } }));
