/*
 * Draws the waiting animation from three stacked parts: a clipped area for the coin, a slot, and a
 * wallet with the logo. Two looping keyframe animations, one for the coin and one for the slot,
 * share the same duration and easing, so they stay in step. The isReadyToShown flag runs or pauses
 * both together. The distances in the keyframes depend on the sizes in the styles, so change them
 * together.
 */
import { useTheme } from "common/views";
import { StyleSheet, View } from "react-native";
import Animated, { type CSSAnimationKeyframes } from "react-native-reanimated";
import { Circle, Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "ui/images";

/**
 * The coin is 44 high and rests 44 below the edge of its area, so the first 44 of the rise only
 * bring it fully into view. At the peak of 60, its lower edge is 16 above the slot.
 */
const RISE: CSSAnimationKeyframes = {
  "0%": { transform: [{ translateY: 0 }] },
  "60%": { transform: [{ translateY: -60 }] },
  "100%": { transform: [{ translateY: 0 }] },
};

/** Opens the slot that the coin jumps out of, and closes it again. */
const OPEN: CSSAnimationKeyframes = {
  "0%": { transform: [{ scaleX: 0 }] },
  "30%": { transform: [{ scaleX: 1 }] },
  "80%": { transform: [{ scaleX: 1 }] },
  "100%": { transform: [{ scaleX: 0 }] },
};

/** A coin that jumps out of a wallet and falls back into it. */
export function PendingRequestLoader({ isReadyToShown }: { isReadyToShown: boolean }) {
  const { palette, select } = useTheme();
  const Logo = select(TovrinWalletLogoSvg, TovrinWalletLogoDarkSvg);
  // Both animations must get the same duration. With 1500 ms, the slot is fully open from 450 ms
  // to 1200 ms, and the coin peaks in between, at 900 ms. While paused from the start, the coin
  // stays hidden and the slot has no width.
  const repeat = (animationName: CSSAnimationKeyframes) =>
    ({
      animationName,
      animationDuration: 1500,
      animationIterationCount: "infinite",
      animationTimingFunction: "ease-in-out",
      animationPlayState: isReadyToShown ? "running" : "paused",
    }) as const;
  return (
    <View style={styles.root}>
      <View style={styles.air}>
        <Animated.View style={[styles.coin, repeat(RISE)]}>
          <Svg width={44} height={44} viewBox="0 0 44 44">
            <Circle cx={22} cy={22} r={22} fill={palette.primary} />
            <Circle cx={22} cy={22} r={15} fill={palette.attention} />
          </Svg>
        </Animated.View>
      </View>
      <Animated.View style={[styles.slot, { backgroundColor: palette.uiAdditional1 }, repeat(OPEN)]} />
      <View style={styles.wallet}>
        <Svg width={70} height={50} viewBox="0 0 70 50" style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id="pendingWallet" x1="0" y1="0" x2="1" y2="1">
              <Stop offset={0} stopColor={select("#494949", "#ffffff")} />
              <Stop offset={1} stopColor={select("#212121", "#d6d6d6")} />
            </LinearGradient>
          </Defs>
          <Rect width={70} height={50} rx={10} fill="url(#pendingWallet)" />
        </Svg>
        <Logo style={styles.mark} />
      </View>
    </View>
  );
}

/**
 * The root's 150 minus the slot's 6 and the wallet's 50 leaves 94 for the air, enough for the
 * coin's top edge at its peak, which is 60 above the slot.
 */
const styles = StyleSheet.create({
  root: { width: 150, height: 150, alignItems: "center", justifyContent: "flex-end" },
  // The area above the wallet. It hides the part of the coin that is still inside the wallet.
  air: { flex: 1, width: 50, alignItems: "center", justifyContent: "flex-end", overflow: "hidden" },
  coin: { marginBottom: -44 },
  slot: { width: 58, height: 6, borderRadius: 3 },
  wallet: { width: 70, height: 50, alignItems: "center", justifyContent: "center" },
  mark: { position: "relative", width: 34, height: 34 },
});
