import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** Registers the component that the system renders when it shows the app. */
export function registerRootComponent(name: string, component: ComponentType): void {
  AppRegistry.registerComponent(name, () => component);
}
