/*
 * Runs the attribution code against a fake Tenjin that records keys, IDs and connections in one
 * list, so that the test also checks their order. `initializeTenjin` has to come first, because
 * the service skips its calls while no Tenjin object is loaded.
 */
import { DeviceIdentificationStateImpl, success } from "common";
import { expect, it, vi } from "vitest";
import { initializeTenjin, TenjinInitializerService } from ".";

const calls = vi.hoisted(() => [] as string[]);
vi.mock("./tenjin", () => ({
  loadTenjin: () => ({
    initialize: (key: string) => calls.push(key),
    setCustomerUserId: (id: string) => calls.push(id),
    connect: () => calls.push("connect"),
  }),
}));
vi.mock("../buildSettings", () => ({ buildSettings: { tenjinSdkKey: "KEY" } }));

it("connects to Tenjin as soon as the device ID is known, and again when the ID changes", async () => {
  initializeTenjin();
  const deviceIdentificationState = new DeviceIdentificationStateImpl({
    deviceIdentification: { getDeviceId: async () => success("first") },
  });
  const stop = new TenjinInitializerService({ deviceIdentificationState }).subscribe();
  // Without a device ID, the service hasn't connected yet.
  expect(calls).toEqual(["KEY"]);
  await deviceIdentificationState.getDeviceId();
  await deviceIdentificationState.spoofDeviceId("second");
  stop();
  // The subscription has ended, so "third" must not appear in the list.
  await deviceIdentificationState.spoofDeviceId("third");
  expect(calls).toEqual(["KEY", "first", "connect", "second", "connect"]);
});
