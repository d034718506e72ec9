export * from "./AnimatedBottomTabBar";
export * from "./BottomTabBar";
export * from "./navigationTestIds";
export { TabBarItem } from "./TabBarItem";
export * from "./TabBarProvider";
export * from "./useSendScreenTapAnalytic";
