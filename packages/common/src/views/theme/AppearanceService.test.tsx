/*
 * Runs the service against a fake device and a fake store to check whether the device, the stored
 * theme or the user's choice decides. `start` creates and subscribes a service, and `seen` records
 * how its theme changes over time.
 */
import { autorun } from "mobx";
import { Appearance, type ColorSchemeName } from "react-native";
import { expect, it, vi } from "vitest";
import { failure, success, UNKNOWN_ERROR } from "../../basics";
import { AppearanceService, ThemeKind } from ".";

/** A phone whose user can switch between light and dark mode at any time. */
const device = {
  scheme: "light" as ColorSchemeName,
  listeners: new Set<() => void>(),
  setDark(isDark: boolean) {
    // Change the scheme before calling the listeners, because the service reads it again instead
    // of using the event.
    device.scheme = isDark ? "dark" : "light";
    for (const listener of device.listeners) {
      listener();
    }
  },
};
vi.spyOn(Appearance, "getColorScheme").mockImplementation(() => device.scheme);
vi.spyOn(Appearance, "addChangeListener").mockImplementation((listener) => {
  const listen = () => listener({ colorScheme: device.scheme });
  device.listeners.add(listen);
  return { remove: () => device.listeners.delete(listen) };
});

function start(stored: unknown) {
  // Saving fails here, so the tests also show that a choice applies without being stored.
  const set = vi.fn(async () => failure({ kind: UNKNOWN_ERROR }));
  const appearance = new AppearanceService({
    windowDimensionsState: { window: { width: 400 } },
    jsonKeyValueStore: { get: async () => success(stored), set },
  });
  const seen: boolean[] = [];
  // Runs once immediately, so `seen` begins with the initial mode.
  autorun(() => seen.push(appearance.theme.isDark));
  return { appearance, dispose: appearance.subscribe(), seen, set };
}

it("follows the device's light or dark mode until the user chooses a theme", async () => {
  const { appearance, seen, set } = start(undefined);
  device.setDark(true);
  device.setDark(false);
  await appearance.setThemeMode(ThemeKind.Dark);
  expect(set).toHaveBeenCalledWith("theme", "dark");
  device.setDark(true);
  device.setDark(false);
  // The first three values are the initial mode and two switches of the device. The last is the
  // user's choice, which hides the two later switches.
  expect(seen).toEqual([false, true, false, true]);
  await appearance.setThemeMode(ThemeKind.Auto);
  expect(appearance.isDark).toBe(false);
});

it("restores the stored theme, unless the user has already chosen another one", async () => {
  const restored = start("dark").appearance;
  const overruled = start("dark").appearance;
  // Not awaited, so that the choice is made while the stored theme is still being read.
  void overruled.setThemeMode(ThemeKind.Light);
  const unreadable = start({ theme: "dark" }).appearance;
  await vi.waitFor(() => expect(restored.preferredThemeKind).toBe("dark"));
  expect(overruled.preferredThemeKind).toBe("light");
  expect(unreadable.preferredThemeKind).toBe("auto");
});
