/*
 * Checks which fields `getClientMeta` returns for phones, browsers and other platforms. Each row
 * pairs a session context with the expected fields apart from `appVersion`, which the test adds
 * itself.
 */
import type { SessionContext } from "api";
import { expect, it, onTestFinished, vi } from "vitest";
import { MobileDeviceInfoImpl } from "../deviceInfo";
import { ClientMetaProviderImpl } from ".";

it.each<[SessionContext, object]>([
  [
    { platform: "ANDROID", platform_version: "16" },
    { platformName: "android", osVersion: "16" },
  ],
  [{ platform: "IOS" }, { platformName: "ios", osVersion: "unknown" }],
  [{ platform: "CHROME" }, { platformName: "chrome", userAgent: "Browser" }],
  [{ platform: "TELEGRAM", platform_version: "11" }, { platformName: "unknown" }],
])("describes the platform that the app runs on: %o", (context, meta) => {
  // Only the row for CHROME reads the user agent. The stub is removed after each row, so that it
  // doesn't affect other tests.
  vi.stubGlobal("navigator", { userAgent: "Browser" });
  onTestFinished(() => void vi.unstubAllGlobals());
  const deviceInfo = new MobileDeviceInfoImpl();
  const sessionContextProvider = { getContext: () => context };
  expect(new ClientMetaProviderImpl({ deviceInfo, sessionContextProvider }).getClientMeta()).toEqual({
    appVersion: deviceInfo.getAppVersionWithBuildNumber(),
    ...meta,
  });
});
