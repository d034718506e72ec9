import type { ComponentType, KeyboardEvent, MouseEvent } from "react";
import { StyleSheet, Pressable as TimedPressable, View, type ViewProps } from "react-native";
import { isAccidentalDoublePress } from "./doublePress";
import { getPressFeedback } from "./getPressFeedback";
import type { PressableProps } from "./PressableProps";
import { getPressFeedbackAttribute } from "./pressFeedbackAttribute";

interface DomProps extends Omit<ViewProps, "role"> {
  role?: string;
  tabIndex?: 0 | -1;
  dataSet?: Record<string, string | undefined>;
  "aria-current"?: boolean;
  onClick?: (event: MouseEvent) => void;
  onKeyDown?: (event: KeyboardEvent) => void;
}

interface TimedDomProps extends DomProps {
  disabled: boolean;
  onPress?: () => void;
  onLongPress: () => void;
}

// React Native's types don't include the props that its views accept in a browser.
const DomView = View as ComponentType<DomProps>;
const TimedDomView = TimedPressable as ComponentType<TimedDomProps>;

/**
 * The base of buttons and other pressable controls. It isn't a MobX observer, because it doesn't read anything
 * observable and screens contain hundreds of these controls.
 */
export function Pressable({
  onPress,
  onLongPress,
  disabled = false,
  style,
  containerStyle,
  borderStyle,
  activeOpacity,
  pressedColor,
  rippleColor,
  underlayColor,
  dataSet,
  accessibilityRole = "button",
  accessibilityState,
  hitSlop,
  children,
  ...others
}: PressableProps) {
  const isButton = accessibilityRole === "button";
  const press = getPressFeedbackAttribute(
    getPressFeedback({ activeOpacity, pressedColor, rippleColor, underlayColor }),
  );
  const surface: DomProps = {
    ...others,
    role: accessibilityRole,
    "aria-disabled": disabled || accessibilityState?.disabled,
    "aria-busy": accessibilityState?.busy,
    "aria-checked": accessibilityState?.checked,
    "aria-expanded": accessibilityState?.expanded,
    // Buttons don't support `aria-selected`.
    [isButton ? "aria-current" : "aria-selected"]: accessibilityState?.selected,
    tabIndex: disabled || accessibilityRole === "none" ? -1 : 0,
    dataSet: { ...dataSet, press },
    style: borderStyle ? [containerStyle ?? style, borderStyle] : (containerStyle ?? style),
    children: (
      <>
        {hitSlop ? <View style={getHitArea(hitSlop)} /> : null}
        {containerStyle ? <View style={style}>{children}</View> : children}
      </>
    ),
  };

  if (onLongPress) {
    return <TimedDomView {...surface} disabled={disabled} onPress={onPress} onLongPress={onLongPress} />;
  }
  return (
    <DomView
      {...surface}
      // The trailing space keeps react-native-web from rendering a <button>, which must not contain another button.
      role={isButton ? "button " : accessibilityRole}
      onClick={(event) => {
        // Only the innermost pressable view handles a press.
        event.stopPropagation();
        if (
          !disabled &&
          !isAccidentalDoublePress(event.currentTarget, { x: event.clientX, y: event.clientY })
        ) {
          onPress?.();
        }
      }}
      onKeyDown={(event) => {
        if (event.target === event.currentTarget && (event.key === "Enter" || event.key === " ")) {
          event.preventDefault();
          if (!disabled) {
            onPress?.();
          }
        }
      }}
    />
  );
}

function getHitArea(hitSlop: NonNullable<PressableProps["hitSlop"]>) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === "number"
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  return [StyleSheet.absoluteFill, { top: -top, right: -right, bottom: -bottom, left: -left }];
}
