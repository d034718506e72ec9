/*
 * Runs the three ways of getting a file against a simulated picker and disk. The table covers the
 * file picker and the image library, and also checks which files were deleted. The camera has its
 * own test, because its photo is passed as an argument instead of being picked.
 */
import type { PickedFile } from "common";
import { expect, it } from "vitest";
import { simulateFilePicker } from "../../../testing/simulateFilePicker";
import {
  getFileExtension,
  getVerificationFileFromCamera,
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  VerificationFileError,
} from ".";

const PDF = { uri: "file:1", name: "scan.pdf", mimeType: "application/pdf" };
/**
 * Must match the limit in `verificationFiles.ts`, which isn't exported. The limit itself is
 * allowed: 10,000,000 bytes pass, and 10,000,001 are too many.
 */
const MAX_SIZE = 10_000_000;
const { CANCELLED, TOO_LARGE_FILE, INCORRECT_FILE } = VerificationFileError;

// The columns are the title, the function, the picked file, the expected reason and the size on
// the disk. A row without a reason expects the file to be accepted.
it.each<[string, () => Promise<unknown>, PickedFile | undefined, VerificationFileError?, number?]>([
  ["reports that the user chose no file", getVerificationFileFromFs, undefined, CANCELLED],
  ["accepts a file of the maximum size", getVerificationFileFromFs, { ...PDF, size: MAX_SIZE }],
  [
    "rejects a file that exceeds the maximum size",
    getVerificationFileFromFs,
    { ...PDF, size: MAX_SIZE + 1 },
    TOO_LARGE_FILE,
  ],
  [
    "checks the size on the disk if the file picker doesn't report a size",
    getVerificationFileFromFs,
    PDF,
    TOO_LARGE_FILE,
    MAX_SIZE + 1,
  ],
  [
    "rejects a file of unknown type",
    getVerificationFileFromFs,
    { ...PDF, mimeType: undefined },
    INCORRECT_FILE,
  ],
  ["reports that the user chose no photo", getVerificationFileFromImageLibrary, undefined, CANCELLED],
  [
    "accepts a photo with an upper-case extension",
    getVerificationFileFromImageLibrary,
    { uri: "file:1", name: "IMG.1.JPG" },
  ],
  [
    "rejects a photo of an unsupported type",
    getVerificationFileFromImageLibrary,
    { uri: "file:1", name: "a.heic" },
    INCORRECT_FILE,
  ],
  [
    "reports the size, not the type, if a photo is too large and its type is unsupported",
    getVerificationFileFromImageLibrary,
    { uri: "file:1", name: "a.heic", size: MAX_SIZE + 1 },
    TOO_LARGE_FILE,
  ],
])("%s", async (_title, getFile, file, reason, storedSize) => {
  const { deleted } = simulateFilePicker(file, storedSize);
  // Compare with `undefined`, because `CANCELLED` is 0 and a plain truth check would expect a
  // success for it.
  expect(await getFile()).toEqual(
    reason === undefined
      ? { success: true, right: { uri: file?.uri, fileName: file?.name } }
      : { success: false, left: reason },
  );
  // Here the 0 of `CANCELLED` fits: without a file, there is nothing to delete. An accepted file
  // must also stay, because it is still to be uploaded.
  expect(deleted).toEqual(reason ? ["file:1"] : []);
});

it("accepts a photo from the camera unless the photo is too large", async () => {
  // The photos in this test have no `size`, so the size on the disk decides: first exactly the
  // limit, then one byte more.
  simulateFilePicker(undefined, MAX_SIZE);
  expect(await getVerificationFileFromCamera()).toEqual({ success: false, left: CANCELLED });
  expect(await getVerificationFileFromCamera({ uri: "file:1" })).toEqual({
    success: true,
    right: { uri: "file:1" },
  });
  simulateFilePicker(undefined, MAX_SIZE + 1);
  expect(await getVerificationFileFromCamera({ uri: "file:1" })).toEqual({
    success: false,
    left: TOO_LARGE_FILE,
  });
});

// The dot in `folder.1/README` belongs to the folder, so it must not start an extension.
it("returns the extension of a file name", () => {
  expect(["scan.pdf", "folder.1/scan.final.jpeg", "folder.1/README"].map(getFileExtension)).toEqual([
    "pdf",
    "jpeg",
    "",
  ]);
});
