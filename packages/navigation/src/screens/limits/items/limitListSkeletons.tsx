/*
 * Draws placeholders that imitate the two kinds of wallet rows.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";

/** A placeholder for a wallet with a limit. */
export function LimitsSettingsEmptyListLimitSkeleton() {
  // The round logo of 22 and the bar of height 4 repeat the sizes in `WalletLimitItem`. Change
  // them together, or the content jumps when it replaces the placeholder.
  return (
    <Column>
      <Line>
        <BaseSkeleton width={22} height={22} isRounded />
        <BaseSkeleton width={55} height={20} />
      </Line>
      <BaseSkeleton width={160} />
      <BaseSkeleton height={4} />
    </Column>
  );
}

/** A placeholder for a wallet without limits. */
export function LimitsSettingsEmptyListSkeleton() {
  // The logo size of 40 is that of `WalletItem`.
  return (
    <Column>
      <Line>
        <BaseSkeleton width={40} height={40} isRounded />
        <BaseSkeleton width={100} height={20} />
      </Line>
    </Column>
  );
}

/**
 * The padding of 15 equals that of the real rows.
 */
const Column = variance(View)(() => ({ root: { gap: 10, padding: 15 } }));

const Line = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));
