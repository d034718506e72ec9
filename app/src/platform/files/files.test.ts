/*
 * Tests the phone's `files` with a fake `expo-file-system`. Its files are entries in
 * `phone.contents`, which maps URIs to Base64 texts. `phone.copy` decides what a copy contains or
 * makes copying fail, and `phone.read` records which files were read.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { files } from "./index.ts";

/**
 * `vi.mock` is moved above the imports, so the object that its factory uses must be hoisted too.
 */
const phone = vi.hoisted(() => ({
  contents: new Map<string, string>(),
  copy: (text: string) => text,
  read: [] as string[],
}));
vi.mock("expo-file-system", () => ({
  Directory: {},
  File: class {
    readonly uri: string;
    constructor(...places: string[]) {
      this.uri = places.join("");
    }
    get exists() {
      return phone.contents.has(this.uri);
    }
    /**
     * This is 0 for an empty copy and null for a missing one. `readBase64` reads the original in
     * both cases.
     */
    get size() {
      return phone.contents.get(this.uri)?.length ?? null;
    }
    async copy({ uri }: { uri: string }) {
      phone.contents.set(uri, phone.copy(phone.contents.get(this.uri) ?? ""));
    }
    async base64() {
      phone.read.push(this.uri);
      return phone.contents.get(this.uri);
    }
    delete() {
      phone.contents.delete(this.uri);
    }
  },
  Paths: { cache: "file:///data/cache/", document: {} },
}));

const PASSPORT = "content://com.android.externalstorage.documents/document/primary%3ADownload%2Fpassport.pdf";

beforeEach(() => {
  phone.contents = new Map([[PASSPORT, "JVBERi0="]]);
});

it("deletes the app's own copy of a file, but never the user's original", () => {
  const copy = "file:///data/cache/ImagePicker/1.jpeg";
  phone.contents.set(copy, "/9j/");
  // The scheme makes the difference: "file:" is deleted, and "content:" is kept.
  files.delete(copy);
  files.delete(PASSPORT);
  expect([...phone.contents.keys()]).toEqual([PASSPORT]);
});

it.each<[string, (text: string) => string, unknown]>([
  [
    "a copy of the user's file, and deletes the copy afterwards",
    (text) => text,
    expect.stringMatching(/^file:/),
  ],
  ["the user's original file if the copy is empty", () => "", PASSPORT],
  ["the user's original file if copying fails", () => expect.fail("No copy"), PASSPORT],
])("reads %s", async (_, copy, place) => {
  // The fake looks up `phone.copy` at each call, so replacing it here changes how the next copy
  // turns out.
  Object.assign(phone, { copy, read: [] });
  expect(await files.readBase64(PASSPORT)).toBe("JVBERi0=");
  // There must be exactly one read, from the expected place, and afterwards only the original may
  // be left.
  expect([phone.read, [...phone.contents.keys()]]).toEqual([[place], [PASSPORT]]);
});
