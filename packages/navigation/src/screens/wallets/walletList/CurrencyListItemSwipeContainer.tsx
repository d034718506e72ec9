import type { ReactNode } from "react";
import { View } from "react-native";
import Swipeable from "react-native-gesture-handler/ReanimatedSwipeable";
import type { SharedValue } from "react-native-reanimated";

interface Props {
  /** What the wallet holds. */
  value: string;
  /** Whether the currency lets its wallets be hidden. */
  canChange: boolean;
  renderRight: (progress: SharedValue<number>) => ReactNode;
  /** Told when the row leaves its place and when it is back. */
  onMove: (isMoved: boolean) => void;
  children: ReactNode;
}

export function canBeHidden(value: string, canChange: boolean): boolean {
  return canChange && Number(value) === 0;
}

/** Uncovers an action at the right of a wallet that may be hidden. */
export function CurrencyListItemSwipeContainer({ value, canChange, renderRight, onMove, children }: Props) {
  return canBeHidden(value, canChange) ? (
    <Swipeable
      overshootLeft={false}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => onMove(true)}
      onSwipeableWillOpen={() => onMove(true)}
      onSwipeableClose={() => onMove(false)}
      renderRightActions={(progress, _translation, row) => (
        // The Tab key reaches the action without a swipe.
        <View onFocus={row.openRight} onBlur={row.close}>
          {renderRight(progress)}
        </View>
      )}
    >
      {children}
    </Swipeable>
  ) : (
    children
  );
}
