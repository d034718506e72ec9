import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { SafeAreaView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { getNavigationTestId } from "./navigationTestIds";
import { TabBarItem } from "./TabBarItem";
import { useSendScreenTapAnalytic } from "./useSendScreenTapAnalytic";

/** The buttons for the main screens of the phone layout. */
export const BottomTabBar = observer(function BottomTabBar({
  state,
  descriptors,
  navigation,
}: Pick<BottomTabBarProps, "state" | "descriptors" | "navigation">) {
  const sendScreenTap = useSendScreenTapAnalytic();
  return (
    <Bar>
      <SafeAreaView edges={["bottom"]}>
        <Row>
          {state.routes.map(({ key, name }, index) => {
            const isFocused = index === state.index;
            const { tabBarLabel, title, tabBarIcon, tabBarItemStyle, tabBarAccessibilityLabel } =
              descriptors[key]?.options ?? {};
            const testID = getNavigationTestId(name);
            return (
              <TabBarItem
                key={key}
                testID={testID}
                isFocused={isFocused}
                label={typeof tabBarLabel === "string" ? tabBarLabel : (title ?? name)}
                icon={tabBarIcon}
                style={tabBarItemStyle}
                accessibilityLabel={tabBarAccessibilityLabel}
                onPress={() => {
                  sendScreenTap(testID);
                  const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
                  if (!isFocused && !event.defaultPrevented) {
                    navigation.navigate(name, undefined, { merge: false });
                  }
                }}
                onLongPress={() => {
                  sendScreenTap(testID);
                  navigation.emit({ type: "tabLongPress", target: key });
                }}
              />
            );
          })}
        </Row>
      </SafeAreaView>
    </Bar>
  );
});

const Bar = variance(View)(({ palette, chroma }) => ({
  root: {
    paddingBottom: 5,
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
    backgroundColor: palette.uiAdditional2,
    boxShadow: `0px 1px 2.2px ${chroma(palette.background).alpha(0.2).hex()}`,
  },
}));

const Row = variance(View)(() => ({ root: { flexDirection: "row", height: 54 } }));
