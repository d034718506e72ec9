/*
 * Draws the keys for entering a PIN: three rows from `ROWS`, then a row with an optional
 * fingerprint key, 0 and backspace. It doesn't hold the PIN. A key only calls the callback it was
 * given, and the parent decides how the PIN changes. The keys are `PinKeyboardButton`s inside a
 * context that gives them the map of their own pad.
 */
import { expr, LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { FingerprintSvg } from "ui/icons";
import { BackspaceSymbolSvg } from "ui/images";
import { PinKeyboardButton } from "./PinKeyboardButton";
import { PinKeyHandlersContext } from "./PinKeyHandlersContext";
import { getHeightWidthRatio, useSpacingByWindowShape } from "./useSpacingByWindowShape";

interface Props {
  onNumberPress: (digit: number) => void;
  onBackspacePress: () => void;
  /** If set, the pad has a fingerprint key. */
  onBiometryPress?: () => void;
}

export const PinKeyboard = observer(function PinKeyboard({
  onNumberPress,
  onBackspacePress,
  onBiometryPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const paddingBottom = useSpacingByWindowShape({ wide: 0, low: 20, high: 60 });
  // The initializer runs once per mounted pad, so the map stays the same across renders and two
  // pads don't share one. Changing its entries doesn't cause a render.
  const [padKeys] = useState(() => new Map<View, () => void>());
  return (
    <PinKeyHandlersContext value={padKeys}>
      <Pad style={{ paddingBottom }}>
        {ROWS.map((keys) => (
          <PinKeyboardNumberRow key={keys[0]} keys={keys} onNumberPress={onNumberPress} />
        ))}
        <Row>
          {onBiometryPress ? (
            <PinKeyboardButton
              style={LARGE}
              accessibilityLabel={strings["identity.verifyByBiometrics.promptMessage"]}
              onPress={onBiometryPress}
            >
              <FingerprintSvg width={26} height={26} color={palette.textMain} />
            </PinKeyboardButton>
          ) : (
            <View style={LARGE} />
          )}
          <PinKeyboardButton style={LARGE} onPress={() => onNumberPress(0)}>
            <Digit>0</Digit>
          </PinKeyboardButton>
          <PinKeyboardButton
            style={LARGE}
            accessibilityLabel={strings["secureSettings.ipList.deleteButton"]}
            onPress={onBackspacePress}
            testID="pin-key-backspace"
          >
            <BackspaceSymbolSvg width={25} height={18} />
          </PinKeyboardButton>
        </Row>
      </Pad>
    </PinKeyHandlersContext>
  );
});

export const PinKeyboardNumberRow = observer(function PinKeyboardNumberRow({
  keys,
  onNumberPress,
}: {
  keys: readonly number[];
  onNumberPress: (digit: number) => void;
}) {
  const { windowDimensionsState } = useRoot();
  // Limits the size to 55 to 65. A ratio of 2 gives 54, which is raised to 55; 2.2 gives 59.4; and
  // 3 gives 81, which is cut to 65.
  const size = expr(() => Math.min(Math.max(27 * getHeightWidthRatio(windowDimensionsState.window), 55), 65));
  return (
    <Row>
      {keys.map((digit) => (
        <PinKeyboardButton
          key={digit}
          style={{ width: size, height: size }}
          onPress={() => onNumberPress(digit)}
        >
          <Digit>{digit}</Digit>
        </PinKeyboardButton>
      ))}
    </Row>
  );
});

/**
 * The first digit of a row is also its React key, so it has to differ between rows.
 */
const ROWS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
] as const;

/** The size of the keys in the last row. The size of the other keys depends on the shape of the window. */
const LARGE = { width: 65, height: 65 };

const Pad = variance(View)(({ mediaQuery }) => ({
  root: {
    alignSelf: "center",
    width: "100%",
    maxWidth: 500,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { maxWidth: 285, marginTop: "auto" } }),
  },
}));

/**
 * The space is shared out between the children, so a row needs three of them to keep the columns
 * aligned. This is why an empty view takes the place of a missing fingerprint key: without it, 0
 * would leave the middle column.
 */
const Row = variance(View)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    justifyContent: "space-around",
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { justifyContent: "space-between" } }),
  },
}));

/**
 * Enlarged text reaches at most 36 × 1.3 = 46.8, which is still less than the smallest key size of
 * 55.
 */
const Digit = variance(Text)(
  ({ palette, fontByWeight }) => ({
    root: { ...fontByWeight("bold"), fontSize: 36, color: palette.textMain },
  }),
  () => ({ selectable: false, maxFontSizeMultiplier: 1.3 }),
);
