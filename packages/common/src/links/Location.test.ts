/*
 * Checks how incoming links are classified, opened and used to turn on the developer tools, with
 * the real parser but fake navigation, system and link sources. `beforeAll` loads the code under
 * test into `links` once its build settings are in place. The location tests share the log
 * `opened`, whose entries start with "app" or "outside" to show where a link went, while `answer`
 * decides what the system replies.
 */
import { createHash } from "node:crypto";
import { beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { BusImpl, type Either, error, NETWORK_ERROR, success } from "../basics";
import type { Locator } from "./Locator";

const DEBUG_CODE = "open sesame, open sesame";

let links: typeof import(".");

beforeAll(async () => {
  // The prefixes are constants computed when their module loads, so the settings have to be
  // stubbed before the import. Resetting the modules keeps the import from returning a copy that
  // was evaluated without them.
  vi.stubEnv("EXPO_PUBLIC_PRODUCTION_WEB_PREFIX", "https://wallet.example");
  vi.stubEnv("EXPO_PUBLIC_LINK_TOVRIN_WALLET_PREFIX", "https://link.example");
  vi.stubEnv("EXPO_PUBLIC_DEBUG_CODE_HASH", createHash("sha256").update(DEBUG_CODE).digest("hex"));
  vi.resetModules();
  links = await import(".");
});

/**
 * Encoding keeps a "?" or "&" of the inner link from being read as part of the outer query.
 */
const wrap = (link: string) => `https://link.example/x?apn=1&link=${encodeURIComponent(link)}`;

describe("LocatorParser", () => {
  const internal = (path: string): Locator => ({ kind: links.INTERNAL, path });
  const external = (url: string): Locator => ({ kind: links.EXTERNAL, url });

  // The expected locators are functions, because this table is built before `beforeAll` has
  // assigned `links`.
  it.each<[string, () => Locator]>([
    ["com.tovrinwallet://wallet/W1?c=BTC", () => internal("wallet/W1?c=BTC")],
    ["https://wallet.example/", () => internal("")],
    ["/wallet/W1", () => internal("/wallet/W1")],
    ["web+bitcoin:1Abc", () => ({ kind: links.CRYPTO, uri: "web+bitcoin:1Abc" })],
    [wrap("https://wallet.example/docs"), () => ({ kind: links.WRAPPED, payload: internal("docs") })],
    [wrap("hello"), () => external(wrap("hello"))],
    ["https://link.example/x", () => external("https://link.example/x")],
    ["https://news.example/?link=/docs", () => external("https://news.example/?link=/docs")],
    ["otpauth://totp/a?secret=b", () => external("otpauth://totp/a?secret=b")],
    ["", () => external("")],
  ])("parses the link %j", (text, locator) => {
    expect(new links.LocatorParserImpl().parse(text)).toEqual(locator());
  });

  it("never throws, even if a link is very long or deeply nested", () => {
    const parser = new links.LocatorParserImpl();
    const addresses = new links.AddressParserImpl();
    const size = 200_000;
    for (const piece of ["https://link.example/?link=", "%25", "%", "&", "a=", "/", "@", "1 ", "\ud800"]) {
      for (const start of ["", "https://link.example/?link=", "ethereum:", "web+", "1"]) {
        // `repeat` drops the fraction of the count: the 27-character link piece is repeated 7407
        // times, far beyond the depth at which unwrapping stops.
        const text = start + piece.repeat(size / piece.length);
        expect(() => [parser.parse(text), addresses.parse(text)]).not.toThrow();
      }
    }
  });
});

describe("location", () => {
  let opened: string[];
  let answer: Either;
  const root = () => ({
    locatorParser: new links.LocatorParserImpl(),
    externalLocation: {
      open: async (url: string) => {
        opened.push(`outside ${url}`);
        return answer;
      },
    },
    navigation: { openPath: (path: string) => opened.push(`app ${path}`) },
  });
  beforeEach(() => {
    opened = [];
    answer = success();
  });

  it("opens payment links and links to the app's own screens in the app, and all others outside", async () => {
    const location = new links.ForegroundLocationImpl(root());
    const targets = ["com.tovrinwallet://docs", "bitcoin:1A?amount=1", wrap("/menu"), "https://news.example"];
    for (const target of targets) {
      await location.open(target);
    }
    await location.open({ kind: links.INTERNAL, path: "docs" });
    // A payment link becomes a path without segments that only has the `uri` parameter, so no
    // slash precedes the "?".
    expect(opened).toEqual([
      "app docs",
      "app ?uri=bitcoin%3A1A%3Famount%3D1",
      "app /menu",
      "outside https://news.example",
      "app docs",
    ]);
  });

  it("opens each link through the system while the app is in the background, even links to the app's own screens", async () => {
    const location = new links.BackgroundLocationImpl(root());
    for (const target of ["/docs", "bitcoin:1A", "https://news.example"]) {
      await location.open(target);
    }
    // The path "/docs" keeps its own slash after the prefix, hence three slashes.
    expect(opened).toEqual([
      "outside com.tovrinwallet:///docs",
      "outside com.tovrinwallet://?uri=bitcoin%3A1A",
      "outside https://news.example",
    ]);
  });

  it("tells the caller if a link can't be opened, but causes no unhandled rejection if the caller ignores it", async () => {
    const unhandled = vi.fn();
    process.on("unhandledRejection", unhandled);
    const left = { kind: NETWORK_ERROR };
    answer = error(left);
    const location = new links.ForegroundLocationImpl(root());
    // Nobody handles this promise. The second call shows that a caller who waits still gets the
    // same error object.
    void location.open("https://news.example");
    await expect(location.open("https://news.example")).rejects.toBe(left);
    // Node reports unhandled rejections only after the pending microtasks, so a timer has to pass
    // before the handler is removed.
    await new Promise((resolve) => setTimeout(resolve));
    process.off("unhandledRejection", unhandled);
    expect(unhandled).not.toHaveBeenCalled();
  });
});

it("turns on the developer tools when the app receives a link with the build's secret code", async () => {
  const updates = new BusImpl<[string]>();
  const enableDebug = vi.fn();
  const getInitial = vi.fn(async () => success(`com.tovrinwallet://menu?debug=${DEBUG_CODE}`));
  const detector = new links.DebugLocationDetectorService({
    debug: { enableDebug },
    locationSource: { getInitial, updates },
  });
  const disposers = [detector.subscribe(), detector.subscribe()];
  await vi.waitFor(() => expect(enableDebug).toHaveBeenCalledTimes(1));
  expect(getInitial).toHaveBeenCalledTimes(1);

  // Neither link counts: other casing changes the hash, and a parameter without "=" has the value
  // null.
  updates.send(`com.tovrinwallet://menu?debug=${DEBUG_CODE.toUpperCase()}`);
  updates.send("com.tovrinwallet://menu?debug");
  expect(enableDebug).toHaveBeenCalledTimes(1);
  disposers[0]?.();
  // Disposing the same subscription twice must count once. Otherwise the count would drop from 2
  // to 0, and the second subscription would stop hearing links.
  disposers[0]?.();
  updates.send(`com.tovrinwallet://?debug=${DEBUG_CODE}`);
  expect(enableDebug).toHaveBeenCalledTimes(2);
  disposers[1]?.();
  updates.send(`com.tovrinwallet://?debug=${DEBUG_CODE}`);
  expect(enableDebug).toHaveBeenCalledTimes(2);
});
