export { AnimatedBottomTabBar } from "./AnimatedBottomTabBar";
export { BottomTabBar } from "./BottomTabBar";
export { cardButtonTestIds, getNavigationTestId } from "./navigationTestIds";
export { TabBarItem } from "./TabBarItem";
export {
  TAB_BAR_CONTENT_HEIGHT,
  TabBarContext,
  type TabBarLayout,
  TabBarProvider,
  useTabBarContext,
  useTabBarLayout,
} from "./TabBarProvider";
export { useSendScreenTapAnalytic } from "./useSendScreenTapAnalytic";
