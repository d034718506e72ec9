/*
 * Checks that the orientation lock is chosen anew when the window changes. The mocked device
 * functions share the `phone` object: it supplies the device type and records whether rotation was
 * last allowed.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { renderWithRoot } from "ui/testing";
import { expect, it, vi } from "vitest";
import { WindowOrientationLock } from "./index.ts";

const phone = vi.hoisted(() => ({ type: "phone", canRotate: false }));
vi.mock("expo-device", () => ({
  DeviceType: { TABLET: "tablet" },
  getDeviceTypeAsync: async () => phone.type,
}));
vi.mock("expo-screen-orientation", () => ({
  OrientationLock: {},
  lockAsync: async () => Object.assign(phone, { canRotate: false }),
  unlockAsync: async () => Object.assign(phone, { canRotate: true }),
}));

it("lets a folding phone rotate while it is unfolded", async () => {
  const { root } = await createTestRoot();
  renderWithRoot(root, <WindowOrientationLock />);
  const use = async (type: string, width: number) => {
    // Set the type before sending the size, because the size change makes the component read the
    // type again. `act` lets that asynchronous work finish before `canRotate` is read.
    phone.type = type;
    const size = { width, height: 800 };
    await act(async () => root.windowDimensions.updates.send({ window: size, screen: size }));
    return phone.canRotate;
  };
  expect([await use("tablet", 700), await use("phone", 350)]).toEqual([true, false]);
});
