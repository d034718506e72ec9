/*
 * Renders an almost blank screen inside the usual wrappers for gestures, safe areas and
 * navigation: a stack whose one screen holds tabs, whose one tab holds the page. Loading the
 * module registers the root component and mounts it in the element with the id `root`.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { AppRegistry, Pressable, Text } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { SafeAreaProvider } from "react-native-safe-area-context";

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

function EmptyPage() {
  // Starts fully opaque. A press animates the value to 0.5, and the style follows it without
  // rendering the component again.
  const progress = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: progress.value }), [progress]);
  return (
    <Animated.View style={[{ flex: 1 }, style]}>
      <Pressable testID="start" onPress={() => (progress.value = withTiming(0.5))}>
        <Text>Start</Text>
      </Pressable>
    </Animated.View>
  );
}

function Home() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="Empty" component={EmptyPage} />
    </Tabs.Navigator>
  );
}

function App() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Home} options={{ headerShown: false }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

// Must come before `runApplication`, which looks the component up by this name.
AppRegistry.registerComponent("EmptyPage", () => App);
AppRegistry.runApplication("EmptyPage", { rootTag: document.getElementById("root") });
