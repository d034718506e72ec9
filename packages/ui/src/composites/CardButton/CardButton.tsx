import { Pressable, type PressableProps, useTheme, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useId, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";
import { scheduleOnRN } from "react-native-worklets";
import { ArrowRightSvg } from "../../icons";
import { WebHoverWrap } from "./WebHoverWrap";

const HOVER = { duration: 400 };

interface Props extends PressableProps {
  icon?: ReactNode;
  /** Shown in place of `icon` under the dark theme. */
  darkIcon?: ReactNode;
  title: string;
  description: string;
  /** From the right edge to the left one. */
  gradientColors?: readonly [right: string, left: string];
  isColumn?: boolean;
  isCenter?: boolean;
  isHideArrow?: boolean;
  hoverColor?: string;
  textDescriptionColor?: { default?: string; hover?: { light?: string; dark?: string } };
}

/** A large card that offers the next thing to do. */
export const CardButton = observer(function CardButton({
  icon,
  darkIcon,
  title,
  description,
  gradientColors,
  isColumn = false,
  isCenter = false,
  isHideArrow = false,
  hoverColor,
  textDescriptionColor = {},
  ...others
}: Props) {
  const { palette } = useTheme();
  const { isDark } = useRoot().appearance;
  const [isHovered, setIsHovered] = useState(false);
  const opacity = useSharedValue(1);
  const startHovering = useCallback(() => {
    setIsHovered(true);
    opacity.value = withTiming(0, HOVER);
  }, [opacity]);
  const stopHovering = useCallback(() => {
    opacity.value = withTiming(1, HOVER, () => {
      scheduleOnRN(setIsHovered, false);
    });
  }, [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }), [opacity]);

  const shownIcon = isDark ? darkIcon : icon;
  const restColor = textDescriptionColor.default ?? palette.textAdditional2;
  const hoverTextColor = isDark
    ? (textDescriptionColor.hover?.dark ?? palette.additional4)
    : (textDescriptionColor.hover?.light ?? palette.textAdditional2);

  return (
    <Surface {...others}>
      <WebHoverWrap onHoverIn={startHovering} onHoverOut={stopHovering} isMouseEnter={isHovered} width={100}>
        {isHovered && (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: hoverColor ?? palette.additional2 }]} />
        )}
        <Animated.View style={[StyleSheet.absoluteFill, fading]}>
          <Gradient colors={gradientColors ?? [palette.background, palette.background]} />
        </Animated.View>
        <Content isColumn={isColumn} isCenter={isCenter}>
          {shownIcon ? <IconBox>{shownIcon}</IconBox> : null}
          <Texts isColumn={isColumn}>
            <Title isCenter={isCenter}>{title}</Title>
            <Description isCenter={isCenter} style={{ color: isHovered ? hoverTextColor : restColor }}>
              {description}
            </Description>
          </Texts>
          {!isHideArrow && (
            <ArrowRightSvg
              width={30}
              height={30}
              style={isColumn ? { marginTop: "auto" } : { marginLeft: "auto" }}
            />
          )}
        </Content>
      </WebHoverWrap>
    </Surface>
  );
});

function Gradient({ colors: [right, left] }: { colors: readonly [string, string] }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="100%" y1="0%" x2="0%" y2="0%">
          <Stop offset="0%" stopColor={right} />
          <Stop offset="100%" stopColor={left} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const Surface = variance(Pressable)(({ palette, chroma }) => ({
  root: {
    flexGrow: 1,
    width: "100%",
    minHeight: 106,
    overflow: "hidden",
    borderRadius: 15,
    boxShadow: `0px 2px 10px ${chroma(palette.blackout).alpha(0.15).hex()}`,
  },
}));

const Content = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "center", gap: 10, padding: 20 },
  isColumn: { flexDirection: "column" },
  isCenter: { justifyContent: "center" },
}));

const IconBox = variance(View)(() => ({ root: { marginRight: 10 } }));

const Texts = variance(View)(() => ({
  root: { flexShrink: 1 },
  isColumn: { flexShrink: 0, maxWidth: "100%" },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginBottom: 10, fontSize: 16, color: palette.textMain },
  isCenter: { textAlign: "center" },
}));

const Description = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14 },
  isCenter: { textAlign: "center" },
}));
