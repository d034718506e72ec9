/*
 * Checks that paths survive the trip between text and object, and that a link can carry the
 * screens beneath it. The first table works in both directions; the second covers text that
 * parsing accepts but formatting would write differently.
 */
import { describe, expect, it } from "vitest";
import { LazyPathImpl, PathImpl, popPathFromChain, pushPathToChain } from ".";

describe("PathImpl", () => {
  // `undefined` segments and parameters without values vanish, while "" stays as an empty segment
  // and null as a key without "=".
  it.each<[string, PathImpl]>([
    ["/", new PathImpl([""])],
    ["wallet/W1?c=BTC", new PathImpl(["wallet", "W1"], { c: "BTC", p: undefined })],
    ["o/1Abc//0.1", new PathImpl(["o", "1Abc", undefined, "", "0.1"])],
    ["//late", new PathImpl(["", "late"])],
    ["a?edit&s=&k=1&k&k=2", new PathImpl(["a"], { edit: null, s: "", k: ["1", null, "2"], none: [] })],
    ["%2F%3F/%C3%BC%20%25?%26%3D=%2B%23", new PathImpl(["/?", "ü %"], { "&=": "+#" })],
    ["a?__proto__=1&constructor=2", new PathImpl(["a"], { ["__proto__"]: "1", constructor: "2" })],
  ])("formats and parses the path %j", (text, path) => {
    expect(path.toString()).toBe(text);
    expect(PathImpl.parse(text)).toEqual(path);
  });

  it.each<[string, string[], object | undefined]>([
    ["", [""], undefined],
    ["/wallet/W1", ["wallet", "W1"], undefined],
    ["a?", ["a"], undefined],
    ["a?&&b=c=d?e", ["a"], { b: ["c=d?e"] }],
    ["100%/%zz%41?%=%E0%A4%A", ["100%", "%zzA"], { "%": ["%E0%A4%A"] }],
  ])("parses the path %j, but would format it differently", (text, pathname, params) => {
    expect({ ...PathImpl.parse(text) }).toEqual({ pathname, params });
  });

  it("formats a path even if its text was cut off in the middle of an emoji", () => {
    // The slice leaves half a surrogate pair, which is replaced by U+FFFD, encoded as %EF%BF%BD.
    expect(new PathImpl(["😀".slice(0, 1), "😀"]).toString()).toBe("%EF%BF%BD/%F0%9F%98%80");
  });
});

it("restores the paths of the previous screens from a link", () => {
  // "%42" is an encoded "B". It has to come back unchanged, because a lazy path returns its
  // original text instead of formatting it again.
  const wallet = new LazyPathImpl("/wallet/W1?c=%42TC&chain=kept");
  const menu = pushPathToChain(new PathImpl(["menu"], { a: "1" }), wallet);
  const theme = pushPathToChain(new PathImpl(["theme"]), menu);
  const link = new PathImpl(theme.pathname, { utm: "x", ...theme.params, tag: null }).toString();

  const readMenu = popPathFromChain(new LazyPathImpl(link));
  expect(readMenu?.toString()).toBe(menu.toString());
  expect(readMenu && popPathFromChain(readMenu)?.toString()).toBe(wallet.toString());
  // A bare `chain` has the value null, so there is no path below.
  expect(popPathFromChain(PathImpl.parse("theme?chain"))).toBeUndefined();
});
