import type { ReactNode } from "react";
import { View } from "react-native";
import Swipeable from "react-native-gesture-handler/ReanimatedSwipeable";
import type { SharedValue } from "react-native-reanimated";

interface Props {
  /** The wallet's balance. */
  value: string;
  /** Whether wallets of this currency can be hidden. */
  canChange: boolean;
  renderRight: (progress: SharedValue<number>) => ReactNode;
  /** Called with `true` when the row starts to open, and with `false` when it has closed. */
  onMove: (isMoved: boolean) => void;
  children: ReactNode;
}

export function canHideWallet(value: string, canChange: boolean): boolean {
  return canChange && Number(value) === 0;
}

/** Lets the user swipe a wallet that can be hidden, to reveal an action on its right. */
export function CurrencyListItemSwipeContainer({ value, canChange, renderRight, onMove, children }: Props) {
  return canHideWallet(value, canChange) ? (
    <Swipeable
      overshootLeft={false}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => onMove(true)}
      onSwipeableWillOpen={() => onMove(true)}
      onSwipeableClose={() => onMove(false)}
      renderRightActions={(progress, _translation, row) => (
        // Open the row when the action gets the focus. Otherwise, users of the Tab key couldn't see the action.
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
