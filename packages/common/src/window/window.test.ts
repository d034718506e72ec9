/*
 * Sends updates by hand to the window state services, without a real window. An `autorun` records
 * each combination of values that observers see, so the expected lists also show which updates
 * cause no re-run.
 */
import { autorun } from "mobx";
import { expect, it } from "vitest";
import { BusImpl, RouterImpl } from "../basics";
import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  type AppWindowEvents,
  AppWindowStateService,
  DeviceScreenStateImpl,
  LayoutHelperStateImpl,
  type WindowDimensions,
  WindowDimensionsStateService,
} from ".";

it("assumes that the app is active and focused until the system reports something else", () => {
  const updates = new RouterImpl<AppWindowEvents>();
  // `status` is left out, so `subscribe()` falls back to active. That equals the initial value and
  // adds no entry.
  const state = new AppWindowStateService({ appWindow: { updates } });
  const seen: unknown[] = [];
  autorun(() => seen.push([state.status, state.isFocused]));
  const dispose = state.subscribe();
  updates.send(APP_WINDOW_BLUR);
  updates.send(APP_WINDOW_BACKGROUND);
  updates.send(APP_WINDOW_ACTIVE);
  dispose();
  updates.send(APP_WINDOW_FOCUS);
  expect(seen).toEqual([
    [APP_WINDOW_ACTIVE, true],
    [APP_WINDOW_ACTIVE, false],
    [APP_WINDOW_BACKGROUND, false],
    [APP_WINDOW_ACTIVE, false],
  ]);
});

it("updates the layout and the pixel ratio when the window changes", () => {
  const sized = (width: number): WindowDimensions => ({
    window: { width, height: 800 },
    screen: { width: 1400, height: 900 },
  });
  const updates = new BusImpl<[WindowDimensions]>();
  let ratio = 2;
  // 959 is one pixel below `LG_BREAKPOINT`, so the layout starts as not large.
  const windowDimensions = { latest: sized(959), updates };
  const windowDimensionsState = new WindowDimensionsStateService({ windowDimensions });
  const root = { windowDimensionsState, devicePixelRatio: { get: () => ratio } };
  const layout = new LayoutHelperStateImpl(root);
  const screen = new DeviceScreenStateImpl(root);
  const seen: unknown[] = [];
  autorun(() => seen.push([layout.isLarge, screen.pixelRatio]));
  // This plain property isn't observable, so nothing re-runs until `subscribe()` reads it again
  // and records [true, 2].
  windowDimensions.latest = sized(1280);
  windowDimensionsState.subscribe();

  updates.send(sized(900));
  updates.send(sized(960));
  // Changing the ratio alone notifies nobody. The next resize leaves `isLarge` true, but makes the
  // ratio be read again as 3.
  ratio = 3;
  updates.send(sized(1000));
  expect(seen).toEqual([
    [false, 2],
    [true, 2],
    [false, 2],
    [true, 2],
    [true, 3],
  ]);
});
