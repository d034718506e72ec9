/*
 * Checks how `IosHeadlessService` decides whether the app runs without a user interface, using a
 * simulated `AppState` and push service. Each case starts the service, waits for its first answer
 * and then brings the app to the foreground, which has to end the headless state and remove the
 * listener.
 */
import { expect, it, vi } from "vitest";
import { IosHeadlessService } from "./IosHeadlessService";

/**
 * Hoisted, because Vitest moves the `vi.mock` calls above the imports, and their factories use
 * this object.
 */
const phone = vi.hoisted(() => ({
  state: "background",
  wasStartedForMessage: true,
  change: (_state: string): void => {},
  hasListener: false,
}));
vi.mock("react-native", () => ({
  AppState: {
    // A getter, so that the service sees the state of the current case.
    get currentState() {
      return phone.state;
    },
    addEventListener: (_: string, listener: typeof phone.change) => {
      Object.assign(phone, { change: listener, hasListener: true });
      return {
        remove() {
          phone.hasListener = false;
        },
      };
    },
  },
}));
vi.mock("../platform/messaging", () => ({
  pushService: { getIsHeadless: async () => phone.wasStartedForMessage },
}));

it.each([
  ["reports no user interface if a push message has started the app", "background", true, true],
  ["reports a user interface if the user has started the app", "active", true, false],
  ["reports a user interface even if the user has already left the app", "background", false, false],
])("%s", async (_, state, wasStartedForMessage, isHeadless) => {
  Object.assign(phone, { state, wasStartedForMessage });
  const service = new IosHeadlessService();
  const stop = service.subscribe();
  // The first answer arrives asynchronously, even if the app is active.
  await expect.poll(() => service.initialized).toBe(true);
  expect(service.isHeadless).toBe(isHeadless);
  phone.change("active");
  expect([service.isHeadless, phone.hasListener]).toEqual([false, false]);
  stop();
});
