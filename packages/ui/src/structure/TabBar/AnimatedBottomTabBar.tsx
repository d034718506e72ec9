import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useIsDimensions } from "../../theme";
import { BottomTabBar } from "./BottomTabBar";
import { useTabBarContext, useTabBarLayout } from "./TabBarProvider";

/** Floats over the bottom of the screens and slides out of view. */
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
        // Out of view, it is out of reach of the Tab key too.
        {...{ inert: !visible }}
        aria-hidden={!visible}
      >
        <BottomTabBar {...props} />
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ container: { position: "absolute", bottom: 0, left: 0, right: 0 } });
