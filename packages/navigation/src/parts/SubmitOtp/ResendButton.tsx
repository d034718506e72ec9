/*
 * Offers the user another one-time code, but only once the waiting time is over. The parent passes
 * `interval`, `useCountdown` turns it into the seconds left, and these decide whether the button
 * is enabled and the countdown is drawn. A press clears the old interval before it requests the
 * code.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { Button, ButtonColor, ButtonVariant } from "ui";
import { useCountdown } from "./useCountdown";

interface Props {
  onPress: () => unknown;
  /** Seconds until the user can request another code. */
  interval?: number;
  resetInterval?: () => void;
  isNarrow: boolean;
}

export const ResendButton = observer(function ResendButton({
  onPress,
  interval,
  resetInterval,
  isNarrow,
}: Props) {
  const strings = useStrings();
  const secondsLeft = useCountdown(interval, resetInterval);
  const resend = () => {
    // Reset the interval first. Otherwise, the countdown wouldn't restart if the next interval is just as long.
    resetInterval?.();
    onPress();
  };
  return (
    <ButtonBox isNarrow={isNarrow}>
      <Button
        variant={ButtonVariant.PrimaryLight}
        color={ButtonColor.Secondary}
        title={strings["2FA.resendCode"]}
        disabled={secondsLeft > 0}
        onPress={resend}
      />
      {secondsLeft > 0 && (
        <Countdown>
          {secondsLeft}
          {strings["twoFaPromptOtpScreen.timeout"]}
        </Countdown>
      )}
    </ButtonBox>
  );
});

/**
 * `isNarrow` only matters at the breakpoint, where it lowers the maximum width from 500 to 345.
 */
export const ButtonBox = variance(View)(({ mediaQuery }) => ({
  root: { alignSelf: "center", width: "100%", maxWidth: 500, justifyContent: "center" },
  isNarrow: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { maxWidth: 345 } }),
}));

/**
 * The absolute position keeps the countdown from moving the button, and `tabular-nums` keeps its
 * width steady while the digits change.
 */
const Countdown = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    position: "absolute",
    right: 15,
    fontSize: 14,
    fontVariant: ["tabular-nums"],
    color: palette.info,
  },
}));
