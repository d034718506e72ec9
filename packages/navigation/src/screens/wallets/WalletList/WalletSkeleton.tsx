/*
 * Draws one placeholder row: a round logo, then two columns of bars that stand in for the lines of
 * text. Its outer spacing comes from the shared `rowPadding`, so a change there moves this row
 * too.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton, SkeletonColor } from "ui";
import { rowPadding } from "./rowLayout";

/** As high as the row of a wallet, which takes its place. */
export function WalletSkeleton() {
  return (
    <Row>
      <BaseSkeleton width={40} height={40} isRounded />
      <Bars>
        <BaseSkeleton width={55} height={20} />
        <BaseSkeleton width={70} gap={5} />
        <BaseSkeleton width={96} color={SkeletonColor.Light} />
      </Bars>
      <Bars atEnd>
        <BaseSkeleton width={100} height={25} />
        <BaseSkeleton width={95} gap={5} />
        <BaseSkeleton width={75} color={SkeletonColor.Light} />
      </Bars>
    </Row>
  );
}

const Row = variance(View)(({ palette }) => ({
  root: {
    ...rowPadding,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

/**
 * With `atEnd`, the auto margin takes up the free width, which pushes the column to the right
 * edge.
 */
const Bars = variance(View)(() => ({
  root: { marginLeft: 15 },
  atEnd: { marginLeft: "auto", alignItems: "flex-end" },
}));
