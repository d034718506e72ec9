/*
 * Renders one address as a pressable row, and the placeholder rows to show before there are
 * addresses. The row keeps no state: its texts come from `item`, and a press is left to the
 * caller. The texts are stacked in the narrow layout and share a line in the wide one.
 */
import type { WalletAddress } from "api";
import { LG_BREAKPOINT, shortenWalletAddress } from "common";
import { useDateFormatting, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { BaseSkeleton, TouchableListItem, useIsDimensions } from "ui";
import { ArrowRightSvg } from "ui/icons";

interface Props {
  item: WalletAddress;
  showNetwork: boolean;
  onPress: () => void;
}

export const AddressListItem = observer(function AddressListItem({ item, showNetwork, onPress }: Props) {
  const { deviceInfo } = useRoot();
  const { formatDateTimeWithYear } = useDateFormatting();
  // A tablet gets the shortened address even if its screen is wide.
  const isWhole = useIsDimensions("lg") && !deviceInfo.isTablet();
  const { address, type, name, description, created_at } = item;
  // `filter(Boolean)` drops an empty type and the `false` that stands for a hidden network. For
  // example, type "A" and name "B" give "A, B", or just "A" if the network is hidden. If nothing
  // is left, the result is "" and the label isn't rendered.
  const kind = [type, showNetwork && name].filter(Boolean).join(", ");
  return (
    <Row Icon={ArrowRightSvg} onPress={onPress}>
      <Texts>
        <Line>
          <Address>{isWhole ? address : shortenWalletAddress(address)}</Address>
          {kind !== "" && <Kind>{kind}</Kind>}
        </Line>
        {description !== "" && <Comment numberOfLines={1}>{description}</Comment>}
        <Time>{formatDateTimeWithYear(created_at)}</Time>
      </Texts>
    </Row>
  );
});

export function AddressListSkeleton({ itemCount = 1 }: { itemCount?: number }) {
  // The index is good enough as a key because the placeholders are identical and never change
  // places.
  return Array.from({ length: itemCount }, (_, index) => (
    <SkeletonRow key={index}>
      <BaseSkeleton width={170} height={16} />
      <BaseSkeleton width={110} height={13} gap={7} />
    </SkeletonRow>
  ));
}

const Row = variance(TouchableListItem)(() => ({ root: { padding: 15 } }));

/**
 * In the wide layout `columnGap` replaces the horizontal part of `gap`, so wrapped lines are still
 * 5 apart.
 */
const Texts = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    gap: 5,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        flexDirection: "row",
        // The time moves to the next line if it doesn't fit next to a full address.
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "space-between",
        columnGap: 15,
      },
    }),
  },
}));

const Line = variance(View)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 10,
    rowGap: 3,
    maxWidth: "100%",
  },
}));

/**
 * An address has no spaces to break at. On the web, a flex item doesn't shrink below its content
 * without `minWidth: 0`, so a long address could stick out of the row.
 */
const Address = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, minWidth: 0, fontSize: 14, color: palette.textPrimary },
}));

const Kind = variance(Text)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("500"),
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 12,
    color: palette.textAdditional2,
    // The list has a different background in the wide layout, so this label needs a different one, too.
    ...mediaQuery<TextStyle>({
      0: { backgroundColor: palette.uiPrimary },
      [LG_BREAKPOINT]: { backgroundColor: palette.background },
    }),
  },
}));

const Comment = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flexShrink: 1, fontSize: 13, color: palette.textSecondary },
}));

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 13, color: palette.textAdditional2 },
}));

/**
 * Has the same padding as `Row`, so the content keeps its inset when real rows replace the
 * placeholders.
 */
const SkeletonRow = variance(View)(({ palette }) => ({
  root: { padding: 15, borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
}));
