/*
 * Tests the settings classes and the sign-out log against a storage that is a plain map, renewed
 * before each test. A restart is simulated by creating new objects over the same map. Where a
 * method doesn't return its write as a promise, the tests poll the map or the observable state
 * with `vi.waitFor`.
 */
import { reaction, when } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { provideDeviceFeatures, setUnexpectedErrorReporter } from "../basics";
import { BaseCoreService, SignOutReasonLog } from ".";

let texts: Map<string, string>;

beforeEach(() => {
  texts = new Map();
  provideDeviceFeatures({
    storage: {
      get: async (key) => texts.get(key),
      set: async (key, value) => {
        texts.set(key, value);
      },
    },
  });
});
afterEach(() => setUnexpectedErrorReporter());

async function startCore(): Promise<BaseCoreService> {
  const core = new BaseCoreService();
  core.subscribe();
  // `subscribe` returns a disposer rather than a promise, so the end of loading can be seen only
  // through the observable flag.
  await when(() => core.initialized);
  return core;
}

it("restores the user's server environments and debug settings after a restart", async () => {
  const { configuration, debug } = await startCore();
  const builtIn = configuration.values;
  // The bot id is a number where the built-in value is a string, so the built-in one is kept.
  // `other` is dropped because the result takes its names from the built-in values.
  await configuration.createEnvironment({
    values: { tovrinWalletSiteUrl: "https://a/", telegramBotId: 7, other: "x" },
  });
  // Without a `values` member, the object itself is read as the settings.
  await configuration.createEnvironment({
    tovrinWalletJsonRpcTimeout: 5,
    tovrinWalletRestApiUrl: "https://b",
  });
  expect(configuration.current).toBe(configuration.defaultEnvironment);
  await configuration.nextEnvironment();
  // The order matters: `disableDebug` also turns the log off, so toggling afterwards leaves the
  // tools hidden and the log on.
  debug.disableDebug();
  debug.toggleLog();
  await vi.waitFor(() => expect(texts.get("common.debug")).toContain('"logEnabled":true'));

  const restarted = await startCore();
  expect(restarted.configuration.customEnvironments.map(({ values }) => values)).toEqual([
    { ...builtIn, tovrinWalletSiteUrl: "https://a" },
    { ...builtIn, tovrinWalletJsonRpcTimeout: 5, tovrinWalletRestApiUrl: "https://b/" },
  ]);
  expect(restarted.configuration.current).toEqual(configuration.current);
  expect(restarted.configuration.values.tovrinWalletSiteUrl).toBe("https://a");
  expect([restarted.debug.debugEnabled, restarted.debug.logEnabled]).toEqual([false, true]);
});

it("uses a default address for the website if the build settings contain none", async () => {
  const { configuration } = await startCore();
  expect(configuration.values.tovrinWalletSiteUrl).toMatch(/^https:\/\/[^/]+$/);
});

it("notifies observers only when another server environment becomes the current one", async () => {
  const { configuration } = await startCore();
  const seen: (string | undefined)[] = [];
  const stop = reaction(
    () => configuration.current,
    ({ id }) => seen.push(id),
  );
  await configuration.createEnvironment({});
  await configuration.createEnvironment({});
  const [first, second] = configuration.customEnvironments.map(({ id }) => id ?? "");
  // Traces the selection: next goes from the built-in one to the first, setting the first again
  // changes nothing, and two more steps lead to the second and back to the built-in one. The
  // unknown id stays there, so it's silent. After the second is set, deleting the first keeps it,
  // and deleting the second returns to the built-in one, whose id is undefined.
  await configuration.nextEnvironment();
  await configuration.setEnvironment(first);
  await configuration.nextEnvironment();
  await configuration.nextEnvironment();
  await configuration.setEnvironment("unknown");
  await configuration.setEnvironment(second);
  await configuration.deleteEnvironment(first ?? "");
  await configuration.deleteEnvironment(second ?? "");
  expect(seen).toEqual([first, second, undefined, second, undefined]);
  expect(configuration.hasMultipleEnvironments()).toBe(false);
  await expect(configuration.createEnvironment([])).rejects.toThrow(TypeError);
  stop();
});

// The texts fail at different stages: the first doesn't parse, the second isn't an object, the
// third has a list whose entries lack a string id, and the fourth is an array whose entry is
// incomplete as a log record.
it.each(["{", "null", '{"environments":[1,{"id":2}],"currentId":{}}', '[{"id":"x"}]'])(
  "starts with the default settings if storage contains the invalid text %j",
  async (text) => {
    setUnexpectedErrorReporter(() => {});
    texts.set("common.environments", text);
    texts.set("common.debug", text);
    texts.set("common.signOutReasons", text);
    const { configuration } = await startCore();
    expect(configuration.current.isDefault).toBe(true);
    const log = new SignOutReasonLog();
    log.write("reason");
    await vi.waitFor(() => expect(texts.get("common.signOutReasons")).toContain("reason"));
    expect(log.records).toHaveLength(1);
  },
);

it("connects to the sandbox unless the build settings contain another server", () => {
  // Creates a new service per call, because the addresses are computed during construction and
  // later stubs would otherwise have no effect.
  const getAddresses = () => {
    const { tovrinWalletJsonRpcUrl, tovrinWalletRestApiUrl } = new BaseCoreService().configuration.values;
    return [tovrinWalletJsonRpcUrl, tovrinWalletRestApiUrl];
  };
  expect(getAddresses()).toEqual(["ws://10.0.2.2:8787/api/v1/ws", "http://10.0.2.2:8787/"]);
  vi.stubGlobal("document", {});
  // Replacing "http" with "ws" in an `https` origin leaves the "s", which gives `wss`.
  vi.stubGlobal("location", { origin: "https://wallet.test:1" });
  expect(getAddresses()).toEqual(["wss://wallet.test:1/api/v1/ws", "https://wallet.test:1/"]);
  vi.stubEnv("EXPO_PUBLIC_REST_API_URL", "https://api.test");
  expect(getAddresses()[1]).toBe("https://api.test/");
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

it("starts even if the device's storage fails", async () => {
  const report = vi.fn();
  const call = () => Promise.reject(new Error("no storage"));
  setUnexpectedErrorReporter(report);
  provideDeviceFeatures({ storage: { get: call, set: call } });
  // This would hang if a failed read rejected, since `markStarted` runs after both loads have
  // succeeded.
  const core = await startCore();
  await core.configuration.createEnvironment({});
  expect(core.configuration.customEnvironments).toHaveLength(1);
  expect(report).toHaveBeenCalled();
});

it("keeps the latest 200 entries of the sign-out log, newest first and without secrets", async () => {
  const earlier = new SignOutReasonLog();
  // One more than the limit, so "reason 1" falls off the end and 201 to 2 remain.
  for (let count = 1; count <= 201; count += 1) {
    earlier.write(`reason ${count}`);
  }
  // The next log reads storage once, so the newest entry has to be there before it's created.
  await vi.waitFor(() => expect(texts.get("common.signOutReasons")).toContain("reason 201"));

  const log = new SignOutReasonLog();
  log.write('refresh failed - {"token":"LEAK"}');
  // Shares the load that `write` has already begun, so the stored entries aren't added twice.
  log.subscribe();
  await vi.waitFor(() => expect(log.records).toHaveLength(200));
  const bodies = log.records.map(({ content }) => content.body);
  // The new entry goes in front of the 200 stored ones and pushes out "reason 2". Index 1 is then
  // 201, and index 199 is 201 - 198 = 3.
  expect([bodies[0], bodies[1], bodies[199]]).toEqual([
    'refresh failed - {"token":"***"}',
    "reason 201",
    "reason 3",
  ]);
  await vi.waitFor(() => expect(JSON.parse(texts.get("common.signOutReasons") ?? "")).toEqual(log.records));
});
