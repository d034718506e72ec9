/*
 * Draws a round shape and three lines of placeholder bars with the components from `rowLayout`. In
 * each line, `RowEnd` pushes the second bar to the far edge. The minimum heights of `RowLine`, 25
 * for the first line and 20 for the others, apply here too, so bars of 11 or 13 don't make a line
 * lower.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton, SkeletonColor } from "ui";
import { RowEnd, RowLine, RowLines, rowPadding } from "./rowLayout";

/** A placeholder for a wallet that is still loading. */
export function WalletSkeleton() {
  return (
    <Row>
      <BaseSkeleton width={40} height={40} isRounded />
      <RowLines>
        <RowLine first>
          <BaseSkeleton width={70} />
          <RowEnd>
            <BaseSkeleton width={100} height={20} />
          </RowEnd>
        </RowLine>
        <RowLine>
          <BaseSkeleton width={85} height={13} />
          <RowEnd>
            <BaseSkeleton width={95} height={13} />
          </RowEnd>
        </RowLine>
        <RowLine>
          <BaseSkeleton width={75} height={11} color={SkeletonColor.Light} />
          <RowEnd>
            <BaseSkeleton width={100} height={11} color={SkeletonColor.Light} />
          </RowEnd>
        </RowLine>
      </RowLines>
    </Row>
  );
}

const Row = variance(View)(() => ({
  root: { ...rowPadding, flexDirection: "row", alignItems: "center" },
}));
