import { expect, it, vi } from "vitest";
import { files } from "./index.ts";

const deleted = vi.hoisted((): string[] => []);
vi.mock("expo-file-system", () => ({
  Directory: {},
  File: class {
    readonly exists = true;
    constructor(private readonly uri: string) {}
    delete() {
      deleted.push(this.uri);
    }
  },
  Paths: { cache: {}, document: {} },
}));

it("deletes the app's copies, and no file of the user", () => {
  const copy = "file:///data/cache/ImagePicker/1.jpeg";
  files.delete(copy);
  files.delete("content://com.android.externalstorage.documents/document/primary%3ADownload%2Fpassport.pdf");
  expect(deleted).toEqual([copy]);
});
