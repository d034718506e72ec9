import { Pressable, type PressableProps, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import Animated, { css } from "react-native-reanimated";
import { Lock2faSvg } from "../../icons";
import { TRANSITION } from "../../theme";

/** The values are names of palette tokens. */
export enum SwitchVariant {
  Primary = "primary",
  Success = "success",
  Info = "info",
  Error = "error",
}

export interface SwitchProps extends Pick<PressableProps, "disabled" | "style" | "testID"> {
  accessibilityLabel: string;
  /** Takes precedence over `active`. */
  getIsActive?: () => boolean | null | undefined;
  active?: boolean;
  /**
   * Receives the state before the press, or true if there is no state yet. The switch doesn't move until its parent has
   * changed the state.
   */
  onChange?: (value: boolean) => void;
  /** Called on a press if there is no `onChange`. */
  onPress?: (value: boolean) => void;
  variant?: SwitchVariant;
}

/** The track is too thin for a finger, so extend the area that reacts to touches. */
const HIT_SLOP = { top: 7, bottom: 7 };

export const Switch = observer(function Switch({
  getIsActive,
  active,
  onChange,
  onPress = () => {},
  variant = SwitchVariant.Primary,
  disabled = false,
  ...others
}: SwitchProps) {
  const { palette } = useTheme();
  const getState = () => (getIsActive ? getIsActive() : active);
  const isOn = getState() ?? false;
  return (
    <Pressable
      {...others}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled }}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      activeOpacity={0}
      rippleColor="transparent"
      onPress={() => (onChange ?? onPress)(getState() ?? true)}
    >
      <Animated.View
        style={[styles.track, { backgroundColor: isOn ? palette[variant] : palette.uiSecondary }]}
      >
        <Animated.View
          style={[
            styles.handle,
            { backgroundColor: palette.whitey, transform: [{ translateX: isOn ? 20 : 0 }] },
          ]}
        >
          {disabled && <Lock2faSvg color={palette.uiMain} style={styles.lock} />}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
});

const styles = css.create({
  track: { width: 50, height: 30, borderRadius: 15, transitionProperty: "backgroundColor", ...TRANSITION },
  handle: {
    position: "absolute",
    top: 3,
    left: 3,
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: "#FFFFFF",
    borderRadius: 9999,
    transitionProperty: "transform",
    ...TRANSITION,
  },
  lock: { position: "absolute", top: -1.5, left: -1 },
});
