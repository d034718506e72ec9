import { expect, it, vi } from "vitest";
import { IosHeadlessService } from "./IosHeadlessService";

const phone = vi.hoisted(() => ({
  state: "background",
  wasStartedForMessage: true,
  change: (_state: string): void => {},
  isHeard: false,
}));
vi.mock("react-native", () => ({
  AppState: {
    get currentState() {
      return phone.state;
    },
    addEventListener: (_: string, listener: typeof phone.change) => {
      Object.assign(phone, { change: listener, isHeard: true });
      return {
        remove() {
          phone.isHeard = false;
        },
      };
    },
  },
}));
vi.mock("../platform/messaging", () => ({
  pushService: { getIsHeadless: async () => phone.wasStartedForMessage },
}));

it.each([
  ["a message", "background", true, true],
  ["the user", "active", true, false],
  ["a user who has already left it again", "background", false, false],
])("detects that the app was started by %s", async (_, state, wasStartedForMessage, isHeadless) => {
  Object.assign(phone, { state, wasStartedForMessage });
  const service = new IosHeadlessService();
  const stop = service.subscribe();
  await expect.poll(() => service.initialized).toBe(true);
  expect(service.isHeadless).toBe(isHeadless);
  phone.change("active");
  expect([service.isHeadless, phone.isHeard]).toEqual([false, false]);
  stop();
});
