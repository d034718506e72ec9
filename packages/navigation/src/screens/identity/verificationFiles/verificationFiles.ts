import { device, type Either, error, type PickedFile, success, wrap } from "common";
import type { TakenPicture } from "core";

export enum VerificationFileError {
  CANCELLED,
  TOO_LARGE_FILE,
  INCORRECT_FILE,
}

export interface VerificationFile {
  uri: string;
  fileName?: string;
}

type Outcome = Either<VerificationFile, VerificationFileError>;

/** In bytes. */
const MAX_FILE_SIZE = 10_000_000;
const MIME_TYPES = ["image/png", "image/jpeg", "image/gif", "image/bmp", "application/pdf"];
const EXTENSIONS = ["png", "jpeg", "jpg", "gif", "bmp", "pdf"];

export async function getVerificationFileFromFs(): Promise<Outcome> {
  const file = await device.picker.pickFile(MIME_TYPES);
  if (!file?.uri) {
    return error(VerificationFileError.CANCELLED);
  }
  // Check the type, because some file managers offer all files, regardless of the requested types.
  if (!MIME_TYPES.includes(file.mimeType ?? "")) {
    return refuse(file, VerificationFileError.INCORRECT_FILE);
  }
  return (await isTooLarge(file)) ? refuse(file, VerificationFileError.TOO_LARGE_FILE) : accept(file);
}

export async function getVerificationFileFromImageLibrary(): Promise<Outcome> {
  const photo = await device.picker.pickPhoto();
  if (!photo) {
    return error(VerificationFileError.CANCELLED);
  }
  if (await isTooLarge(photo)) {
    return refuse(photo, VerificationFileError.TOO_LARGE_FILE);
  }
  return EXTENSIONS.includes(getFileExtension(photo.name ?? "").toLowerCase())
    ? accept(photo)
    : refuse(photo, VerificationFileError.INCORRECT_FILE);
}

export async function getVerificationFileFromCamera(photo?: TakenPicture): Promise<Outcome> {
  if (!photo) {
    return error(VerificationFileError.CANCELLED);
  }
  return (await isTooLarge(photo)) ? refuse(photo, VerificationFileError.TOO_LARGE_FILE) : accept(photo);
}

/**
 * Finds problems that only show once a file has been read: it may be empty, or too large if a cloud service didn't
 * report its size.
 */
export function getFileContentError(base64: string): VerificationFileError | undefined {
  if (base64 === "") {
    return VerificationFileError.INCORRECT_FILE;
  }
  return base64.length > Math.ceil(MAX_FILE_SIZE / 3) * 4 ? VerificationFileError.TOO_LARGE_FILE : undefined;
}

/** Returns the text after the last dot of a file name, or an empty text if there is none. */
export function getFileExtension(path: string): string {
  return path.match(/\.([^./]*)$/)?.[1] ?? "";
}

async function isTooLarge({ uri, size }: PickedFile): Promise<boolean> {
  return (size ?? (await device.files.getSize(uri))) > MAX_FILE_SIZE;
}

function accept({ uri, name }: PickedFile): Outcome {
  return success({ uri, fileName: name });
}

/** Rejects a file, and deletes it if it's a copy that was made for the app. */
function refuse({ uri }: PickedFile, reason: VerificationFileError): Outcome {
  void wrap(() => device.files.delete(uri));
  return error(reason);
}
