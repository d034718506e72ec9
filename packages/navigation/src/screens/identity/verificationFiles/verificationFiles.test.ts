import type { PickedFile } from "common";
import { expect, it } from "vitest";
import { simulateFilePicker } from "../../../testing/simulateFilePicker";
import {
  getExtension,
  getVerificationFileFromCamera,
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  VerificationFileError,
} from ".";

const PDF = { uri: "file:1", name: "scan.pdf", mimeType: "application/pdf" };
const LARGEST = 10_000_000;
const { CANCELLED, TOO_LARGE_FILE, INCORRECT_FILE } = VerificationFileError;

it.each<[string, () => Promise<unknown>, PickedFile | undefined, VerificationFileError?, number?]>([
  ["no file", getVerificationFileFromFs, undefined, CANCELLED],
  ["a file as large as may be", getVerificationFileFromFs, { ...PDF, size: LARGEST }],
  ["one that is larger", getVerificationFileFromFs, { ...PDF, size: LARGEST + 1 }, TOO_LARGE_FILE],
  ["one whose size only the disk knows", getVerificationFileFromFs, PDF, TOO_LARGE_FILE, LARGEST + 1],
  ["one of no known kind", getVerificationFileFromFs, { ...PDF, mimeType: undefined }, INCORRECT_FILE],
  ["no photo", getVerificationFileFromImageLibrary, undefined, CANCELLED],
  ["a photo in capitals", getVerificationFileFromImageLibrary, { uri: "file:1", name: "IMG.1.JPG" }],
  [
    "a photo of another kind",
    getVerificationFileFromImageLibrary,
    { uri: "file:1", name: "a.heic" },
    INCORRECT_FILE,
  ],
  [
    "a photo that is too large as well",
    getVerificationFileFromImageLibrary,
    { uri: "file:1", name: "a.heic", size: LARGEST + 1 },
    TOO_LARGE_FILE,
  ],
])("%s", async (_title, getFile, file, reason, storedSize) => {
  const { deleted } = simulateFilePicker(file, storedSize);
  expect(await getFile()).toEqual(
    reason === undefined
      ? { success: true, right: { uri: file?.uri, fileName: file?.name } }
      : { success: false, left: reason },
  );
  expect(deleted).toEqual(reason ? ["file:1"] : []);
});

it("takes pictures of the camera, which have no name", async () => {
  simulateFilePicker(undefined, LARGEST);
  expect(await getVerificationFileFromCamera()).toEqual({ success: false, left: CANCELLED });
  expect(await getVerificationFileFromCamera({ uri: "file:1" })).toEqual({
    success: true,
    right: { uri: "file:1" },
  });
  simulateFilePicker(undefined, LARGEST + 1);
  expect(await getVerificationFileFromCamera({ uri: "file:1" })).toEqual({
    success: false,
    left: TOO_LARGE_FILE,
  });
});

it("reads the kind of a file from its name", () => {
  expect(["scan.pdf", "folder.1/scan.final.jpeg", "folder.1/README"].map(getExtension)).toEqual([
    "pdf",
    "jpeg",
    "",
  ]);
});
