import { autorun } from "mobx";
import { expect, it, vi } from "vitest";
import { failure, success, UNKNOWN_ERROR } from "../../basics";

const device = vi.hoisted(() => {
  const listeners: ((event: { matches: boolean }) => void)[] = [];
  const query = {
    matches: false,
    addEventListener: (_: string, listener: (typeof listeners)[0]) => listeners.push(listener),
    addListener: (listener: (typeof listeners)[0]) => listeners.push(listener),
  };
  vi.stubGlobal("matchMedia", () => query);
  return {
    setDark(matches: boolean) {
      query.matches = matches;
      for (const listener of listeners) {
        listener(query);
      }
    },
  };
});

const { AppearanceService, ThemeKind } = await import(".");

function start(stored: unknown) {
  const set = vi.fn(async () => failure({ kind: UNKNOWN_ERROR }));
  const appearance = new AppearanceService({
    windowDimensionsState: { window: { width: 400 } },
    jsonKeyValueStore: { get: async () => success(stored), set },
  });
  const seen: boolean[] = [];
  autorun(() => seen.push(appearance.theme.isDark));
  return { appearance, dispose: appearance.subscribe(), seen, set };
}

it("follows the device until the user chooses, and remembers the choice", async () => {
  const { appearance, seen, set } = start(undefined);
  device.setDark(true);
  device.setDark(false);
  await appearance.setThemeMode(ThemeKind.Dark);
  expect(set).toHaveBeenCalledWith("theme", "dark");
  device.setDark(true);
  device.setDark(false);
  expect(seen).toEqual([false, true, false, true]);
  await appearance.setThemeMode(ThemeKind.Auto);
  expect(appearance.isDark).toBe(false);
});

it("starts with the stored choice, unless the user was faster or it is unreadable", async () => {
  const restored = start("dark").appearance;
  const overruled = start("dark").appearance;
  void overruled.setThemeMode(ThemeKind.Light);
  const unreadable = start({ theme: "dark" }).appearance;
  await vi.waitFor(() => expect(restored.preferredThemeKind).toBe("dark"));
  expect(overruled.preferredThemeKind).toBe("light");
  expect(unreadable.preferredThemeKind).toBe("auto");
});
