import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** The system draws it when it shows the app. */
export function registerRootComponent(name: string, component: ComponentType): void {
  AppRegistry.registerComponent(name, () => component);
}
