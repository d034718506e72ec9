import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useIsDimensions } from "../../theme";
import { BottomTabBar } from "./BottomTabBar";
import { useTabBarContext, useTabBarLayout } from "./TabBarProvider";

/** The tab bar covers the bottom of the screens, and slides out when it is hidden. */
export const AnimatedBottomTabBar = observer(function AnimatedBottomTabBar(props: BottomTabBarProps) {
  const isWide = useIsDimensions("lg");
  const { visible, changeLayout } = useTabBarContext();
  const { height } = useTabBarLayout();
  const offset = useSharedValue(visible ? 0 : height);
  useEffect(() => {
    offset.value = withTiming(visible ? 0 : height);
  }, [visible, height, offset]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }), [offset]);

  return isWide ? null : (
    <Animated.View style={[styles.container, sliding]}>
      <View
        onLayout={({ nativeEvent }) => changeLayout(nativeEvent.layout)}
        // While the bar is hidden, the Tab key must not reach it.
        {...{ inert: !visible }}
        aria-hidden={!visible}
      >
        <BottomTabBar {...props} />
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ container: { position: "absolute", bottom: 0, left: 0, right: 0 } });
