/*
 * Runs the window services against simulated browser events. Each test mocks the DOM property that
 * holds the new state and then dispatches the event that announces it. What the services report is
 * collected or read back, including after disposal where that matters.
 */
import { expect, it, vi } from "vitest";
import { batchDisposers } from "../../basics";
import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  AppWindowStateService,
  type WindowDimensions,
} from "../../window";
import { AppWindowService, WindowDimensionsService } from ".";

it("reports when the user leaves the app and when they come back", () => {
  const appWindow = new AppWindowService();
  const seen: symbol[] = [];
  appWindow.updates.domain.listen(({ theme }) => seen.push(theme));
  const dispose = appWindow.subscribe();
  // The event itself carries no visibility, so the property must change before the event is
  // dispatched.
  const show = (visibility: string) => {
    vi.spyOn(document, "visibilityState", "get").mockReturnValue(visibility as DocumentVisibilityState);
    document.dispatchEvent(new Event("visibilitychange"));
  };
  const leaveAndReturn = () => {
    window.dispatchEvent(new Event("blur"));
    show("hidden");
    show("visible");
    window.dispatchEvent(new Event("focus"));
  };
  leaveAndReturn();
  dispose();
  // This second round comes after disposal, so four entries instead of eight prove that the
  // listeners are gone.
  leaveAndReturn();
  expect(seen).toEqual([APP_WINDOW_BLUR, APP_WINDOW_BACKGROUND, APP_WINDOW_ACTIVE, APP_WINDOW_FOCUS]);
});

it("notices that the user has left the app while the app was starting", () => {
  const visibility = vi.spyOn(document, "visibilityState", "get").mockReturnValue("hidden");
  const appWindow = new AppWindowService();
  const state = new AppWindowStateService({ appWindow });
  // No event has been sent yet, so the background status can only come from the status that
  // `state.subscribe()` reads.
  const dispose = batchDisposers(appWindow.subscribe(), state.subscribe());
  expect(state.status).toBe(APP_WINDOW_BACKGROUND);
  visibility.mockReturnValue("visible");
  document.dispatchEvent(new Event("visibilitychange"));
  expect(state.status).toBe(APP_WINDOW_ACTIVE);
  dispose();
});

it("reports the new size when the user resizes the window", () => {
  const dimensions = new WindowDimensionsService();
  const seen: WindowDimensions[] = [];
  dimensions.updates.listen((update) => seen.push(update));
  const dispose = dimensions.subscribe();
  const resize = (width: number) => {
    vi.spyOn(document.documentElement, "clientWidth", "get").mockReturnValue(width);
    window.dispatchEvent(new Event("resize"));
  };
  resize(1000);
  resize(480);
  dispose();
  resize(300);
  // Two different widths also show that each update is its own object. A shared object would show
  // the same width twice.
  expect(seen.map(({ window }) => window.width)).toEqual([1000, 480]);
});
