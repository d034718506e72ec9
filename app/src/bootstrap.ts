/*
 * Runs the start-up steps in a fixed order and registers the root component last.
 */
import { configureDatesAndNumbers } from "common";
import { I18nManager } from "react-native";
import { name } from "../appName.json";
import { HeadlessAwareApp, handleBackground } from "./headless";
import { initializeTenjin } from "./platform/attribution";
import { keepBootSplashVisible } from "./platform/bootSplash";
import { config, Sentry } from "./platform/crashReporting";
import { lockOrientation } from "./platform/orientation";
import { registerRootComponent } from "./platform/rootComponent";

/** Starts the app without waiting for anything. Slow tasks continue while the first view renders. */
export function bootstrap(): void {
  I18nManager.allowRTL(false);
  // Comes before the steps below, so that crash reporting is already set up if one of them throws.
  Sentry.init(config);
  keepBootSplashVisible();
  configureDatesAndNumbers();
  initializeTenjin();
  handleBackground();
  lockOrientation();
  // The app config passes the same name to the plugin that sets it in the generated Android
  // activity. The two must match, or Android finds no component to render.
  registerRootComponent(name, Sentry.wrap(HeadlessAwareApp));
}
