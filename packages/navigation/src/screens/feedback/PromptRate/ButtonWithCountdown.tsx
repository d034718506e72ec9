/*
 * Lays a countdown over the right edge of a primary button, and leaves it out while no seconds are
 * given.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant } from "ui";

interface Props {
  testID: string;
  title: string;
  /**
   * A function instead of a number, so that the observable is read while this component renders
   * and the parent needn't render for each second.
   */
  getSecondsLeft: () => number | undefined;
  onPress: () => void;
}

/** A button that shows how many seconds are left until its action happens automatically. */
export const ButtonWithCountdown = observer(function ButtonWithCountdown({
  getSecondsLeft,
  ...button
}: Props) {
  const secondsLeft = getSecondsLeft();
  return (
    <View>
      <Button variant={ButtonVariant.Primary} {...button} />
      {secondsLeft !== undefined && (
        <Overlay>
          <Countdown>{`${secondsLeft}s`}</Countdown>
        </Overlay>
      )}
    </View>
  );
});

/**
 * Ignores pointer events, so a press on the countdown still reaches the button.
 */
const Overlay = variance(View)(() => ({
  root: {
    position: "absolute",
    top: 0,
    right: 20,
    bottom: 0,
    justifyContent: "center",
    pointerEvents: "none",
  },
}));

/**
 * Digits of equal width keep the text from shifting as it counts.
 */
const Countdown = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, fontVariant: ["tabular-nums"], color: palette.whitey },
}));
