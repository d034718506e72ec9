/*
 * Turns touches, arrow keys and accessibility actions into one of a few fees. The slider works
 * with indexes, not with values, so the fees are evenly spaced however much they differ. It keeps
 * no selection of its own: each input ends in `choose`, which reports a fee to the parent, and the
 * thumb moves when the parent passes that fee back.
 */
import { useSize, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { MoneyText } from "ui";
import { getClosestFee } from "./FeeQuotes";

interface Props {
  /** At least two different fees, from the lowest to the highest. */
  fees: readonly string[];
  /** The current fee. If it isn't one of `fees`, the slider shows the closest one. */
  fee?: string;
  onSliderValueChange: (fee: string) => void;
  disabled?: boolean;
}

const THUMB = 22;
const KEY_STEPS: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};

/** Lets the user choose one of the fees. */
export const MinerFeeSlider = observer(function MinerFeeSlider({
  fees,
  fee = "",
  onSliderValueChange,
  disabled = false,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const [{ width }, onLayout] = useSize();
  // This is the divisor for the thumb's position, so a single fee would give 0 / 0.
  const last = fees.length - 1;
  // With the fees "1", "4" and "9", a fee of "5" gives position 1. An empty fee counts as 0 and
  // selects the lowest one.
  const position = fees.indexOf(getClosestFee(fees, fee) ?? "");
  const color = disabled ? palette.uiAdditional1 : palette.primary;

  // Limits the index to the list, so a step beyond either end stays there. The comparison with
  // `fee` avoids repeated calls while the finger moves within one step. `disabled` is checked here
  // too, because keys and accessibility actions don't pass through the touch responder.
  const choose = (next: number) => {
    const chosen = fees[Math.min(Math.max(next, 0), last)];
    if (chosen !== undefined && chosen !== fee && !disabled) {
      onSliderValueChange(chosen);
    }
  };
  // A ref keeps this value through the renders that a drag causes when it changes the fee.
  const start = useRef(0);
  // The centre of the thumb can travel `width - THUMB`. With a width of 322 and four fees, a
  // finger 150 from the left edge gives (150 - 11) / 300 * 3 = 1.39, so index 1. A track that
  // isn't wider than the thumb ignores touches.
  const chooseAtFinger = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const range = width - THUMB;
    if (range > 0) {
      choose(Math.round(((pageX - start.current - THUMB / 2) / range) * last));
    }
  };
  const keys = {
    onKeyDown: ({ key }: { key: string }) => choose(position + (KEY_STEPS[key] ?? 0)),
  };
  return (
    <View>
      <Track
        accessible
        focusable={!disabled}
        accessibilityRole="adjustable"
        accessibilityLabel={strings["sendCrypto.minerFee.title"]}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={position}
        aria-valuetext={fees[position]}
        accessibilityState={{ disabled }}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={({ nativeEvent: { actionName } }) =>
          choose(position + (actionName === "increment" ? 1 : -1))
        }
        onLayout={onLayout}
        onStartShouldSetResponder={() => !disabled}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          // Remember the position of the slider on the page. On Android, the `locationX` of later events is relative to
          // the view that is under the finger at that time.
          start.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
          chooseAtFinger(event);
          // Return `true`, because otherwise Android scrolls the page when the finger moves up or down.
          return true;
        }}
        onResponderMove={chooseAtFinger}
        {...keys}
      >
        <Line pointerEvents="none">
          <Filled style={{ width: `${(position / last) * 100}%`, backgroundColor: color }} />
        </Line>
        <Thumb
          pointerEvents="none"
          style={{ backgroundColor: color, left: (position / last) * Math.max(width - THUMB, 0) }}
        />
      </Track>
      <Fees>
        {fees.map((one) => (
          <Fee key={one}>{one}</Fee>
        ))}
      </Fees>
    </View>
  );
});

const Track = variance(View)(() => ({ root: { height: 40, justifyContent: "center" } }));

/**
 * The margins make the filled part end at the centre of the thumb. With a width of 322 and
 * position 1 of 3, both are at 11 + 100 = 111.
 */
const Line = variance(View)(({ palette }) => ({
  root: {
    height: 4,
    marginHorizontal: THUMB / 2,
    borderRadius: 2,
    overflow: "hidden",
    backgroundColor: palette.uiSecondary,
  },
}));

const Filled = variance(View)(() => ({ root: { height: "100%" } }));

const Thumb = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    borderWidth: 3,
    borderColor: palette.background,
    borderRadius: THUMB / 2,
    boxShadow: "0px 1px 4px 0px rgba(0, 0, 0, 0.35)",
  },
}));

const Fees = variance(View)(() => ({ root: { flexDirection: "row", justifyContent: "space-between" } }));

const Fee = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional2 },
}));
