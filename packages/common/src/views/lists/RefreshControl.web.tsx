import { useRef } from "react";
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  Text,
  View,
} from "react-native";

const PULL_DISTANCE = 80;

/** Browsers have none of their own. A scrolling view draws itself inside it. */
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
  return (
    <View
      {...others}
      onTouchStart={(event) => {
        const canPull = enabled && !refreshing && isScrolledToTop(event);
        pulledFrom.current = canPull ? event.nativeEvent.touches[0]?.pageY : undefined;
      }}
      onTouchEnd={({ nativeEvent }) => {
        const [touch] = nativeEvent.changedTouches;
        if (touch && pulledFrom.current !== undefined && touch.pageY - pulledFrom.current >= PULL_DISTANCE) {
          onRefresh?.();
        }
      }}
    >
      {children}
      {refreshing && (
        <View style={[styles.indicator, { top: progressViewOffset + 10 }]} pointerEvents="none">
          <View style={[styles.disc, { backgroundColor: progressBackgroundColor }]}>
            <ActivityIndicator color={tintColor ?? undefined} />
          </View>
          {title ? <Text style={{ color: titleColor }}>{title}</Text> : null}
        </View>
      )}
    </View>
  );
}

/** Nothing between the touched element and this control is scrolled down. */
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
  indicator: { position: "absolute", left: 0, right: 0, alignItems: "center", gap: 5 },
  disc: { padding: 8, borderRadius: 20 },
});
