/*
 * Checks which links the configured prefixes match, and how payment links split into scheme and
 * rest.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { parseCryptoUri } from ".";

beforeEach(() => {
  // The prefixes are computed at import, so a test needs a clean environment and a fresh module.
  vi.unstubAllEnvs();
  vi.resetModules();
});

it("recognizes links to the app by the prefixes in the build settings", async () => {
  vi.stubEnv("EXPO_PUBLIC_PRODUCTION_WEB_PREFIX", "https://wallet.example");
  vi.stubEnv("EXPO_PUBLIC_CHROME_EXTENSION_ID", "abcdef");
  vi.stubEnv("EXPO_PUBLIC_LINK_TOVRIN_WALLET_PREFIX", "https://link.example/");
  const { PREFIXES, splitByPrefix } = await import("./prefixes");

  // Prefixes that aren't set are left out, and the added slash keeps a longer host name from
  // matching.
  expect(PREFIXES).toEqual(["com.tovrinwallet://", "https://wallet.example/", "chrome-extension://abcdef"]);
  expect(splitByPrefix("com.tovrinwallet://wallet/W1?c=BTC")).toEqual([
    "com.tovrinwallet://",
    "wallet/W1?c=BTC",
  ]);
  expect(splitByPrefix("https://wallet.example/")).toEqual(["https://wallet.example/", ""]);
  for (const link of [
    "https://wallet.example.attacker.com/o/btc/1Abc",
    "https://link.example/?link=x",
    "COM.TOVRINWALLET://wallet",
    "",
  ]) {
    expect(splitByPrefix(link), link).toBeUndefined();
  }
});

// An optional "web+" and the slashes after the colon are dropped; an empty scheme or rest gives
// `undefined`.
it.each([
  ["bitcoin:1Abc?amount=0.5", { protocol: "bitcoin", rest: "1Abc?amount=0.5" }],
  ["web+tether:0xAbc", { protocol: "tether", rest: "0xAbc" }],
  ["ethereum:///0xAbc:1\n2", { protocol: "ethereum", rest: "0xAbc:1\n2" }],
  ["bitcoin:", undefined],
  ["bitcoin://", undefined],
  [":1Abc", undefined],
  ["1Abc", undefined],
])("parses the payment link %j", (text, parts) => {
  expect(parseCryptoUri(text)).toEqual(parts);
});
