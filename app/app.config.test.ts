/*
 * Checks which web addresses from the environment become Android link filters.
 */
import { expect, it, vi } from "vitest";

it("lets the app open links to its https addresses, but not to its http addresses", async () => {
  vi.stubEnv("EXPO_PUBLIC_PRODUCTION_WEB_PREFIX", "https://wallet.example");
  vi.stubEnv("EXPO_PUBLIC_PRODUCTION_TELEGRAM_PREFIX", "https://mini.example:8443/wallet/");
  vi.stubEnv("EXPO_PUBLIC_LOCAL_WEB_PREFIX", "http://localhost:8081/");
  // The config reads the environment while it loads, so import it only after setting the
  // variables.
  const { default: config } = await import("./app.config");
  // Skip the first filter, which holds the custom schemes.
  expect(config.android?.intentFilters?.slice(1).map(({ data }) => data)).toEqual([
    { scheme: "https", host: "wallet.example", pathPrefix: "/" },
    { scheme: "https", host: "mini.example", port: "8443", pathPrefix: "/wallet/" },
  ]);
});
