/*
 * Registers the root component and also renders it at once into the page's `root` element.
 */
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

export function registerRootComponent(name: string, component: ComponentType): void {
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
}
