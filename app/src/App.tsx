import Bell from "lucide-react-native/icons/bell";
import { observable } from "mobx";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { FadeIn } from "react-native-reanimated";

const s = observable({ n: 1 });
export const App = observer(function App() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Animated.View entering={FadeIn}>
        <Text
          onPress={() => {
            s.n++;
          }}
        >
          Tovrin Wallet {s.n}
        </Text>
        <Bell />
      </Animated.View>
    </GestureHandlerRootView>
  );
});
