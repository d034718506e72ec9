import { useEffect, useRef, useState } from "react";
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  Text,
  View,
} from "react-native";

const PULL_DISTANCE = 80;
const INDICATOR_HEIGHT = 36;
const GAP = 10;

/**
 * Implements pull-to-refresh, which browsers don't support for lists. The scroll view renders itself as a child of this
 * control.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  title,
  titleColor,
  tintColor,
  colors: _colors,
  progressBackgroundColor,
  progressViewOffset = 0,
  size: _size,
  children,
  ...others
}: RefreshControlProps) {
  const pulledFrom = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  useEffect(disableBrowserReload, []);

  const letGo = () => {
    pulledFrom.current = undefined;
    setPulled(0);
  };
  /** How far the indicator is pulled out, from 0 to 1. It's 1 while the list refreshes. */
  const progress = refreshing ? 1 : Math.min(pulled / PULL_DISTANCE, 1);
  return (
    <View
      {...others}
      onTouchStart={(event) => {
        const canPull = enabled && !refreshing && isScrolledToTop(event);
        pulledFrom.current = canPull ? event.nativeEvent.touches[0]?.pageY : undefined;
      }}
      onTouchMove={({ nativeEvent: { touches } }) => {
        if (touches[0] && pulledFrom.current !== undefined) {
          setPulled(Math.max(0, touches[0].pageY - pulledFrom.current));
        }
      }}
      onTouchEnd={({ nativeEvent }) => {
        const [touch] = nativeEvent.changedTouches;
        if (touch && pulledFrom.current !== undefined && touch.pageY - pulledFrom.current >= PULL_DISTANCE) {
          onRefresh?.();
        }
        letGo();
      }}
      onTouchCancel={letGo}
    >
      {children}
      {progress > 0 && (
        <View
          pointerEvents="none"
          style={[
            styles.place,
            {
              top: progressViewOffset + progress * (INDICATOR_HEIGHT + GAP) - INDICATOR_HEIGHT,
              opacity: progress,
            },
          ]}
        >
          <View style={[styles.indicator, { backgroundColor: progressBackgroundColor }]}>
            <ActivityIndicator
              animating={refreshing}
              hidesWhenStopped={false}
              color={tintColor ?? undefined}
            />
            {title ? <Text style={{ color: titleColor }}>{title}</Text> : null}
          </View>
        </View>
      )}
    </View>
  );
}

let mountedControls = 0;

/**
 * Turns off the browser's own pull-to-refresh, which reloads the whole page. Call the returned function when the
 * control is unmounted. Once all controls are unmounted, the browser's pull-to-refresh works again.
 */
function disableBrowserReload() {
  const { style } = document.documentElement;
  mountedControls += 1;
  style.overscrollBehaviorY = "none";
  return () => {
    mountedControls -= 1;
    if (mountedControls === 0) {
      style.overscrollBehaviorY = "";
    }
  };
}

/** Whether everything between the touched element and this control is scrolled to the top. */
function isScrolledToTop({ target, currentTarget }: GestureResponderEvent): boolean {
  const control = currentTarget as unknown as Element;
  let element = target as unknown as Element | null;
  while (element && element !== control) {
    if (element.scrollTop > 0) {
      return false;
    }
    element = element.parentElement;
  }
  return true;
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, alignItems: "center" },
  indicator: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: INDICATOR_HEIGHT,
    paddingHorizontal: 12,
    borderRadius: INDICATOR_HEIGHT / 2,
    boxShadow: "0px 2px 10px #00000033",
  },
});
