import type { Base64 } from "api";

const EXTENSIONS_BY_START: [start: string, extension: string][] = [
  ["89504e47", "png"],
  ["25504446", "pdf"],
  ["52494646", "webp"],
  ["47494638", "gif"],
];

/** Detects the file type from the first bytes and returns its extension. The default is "jpg". */
export function detectFileExtension(filedata: Base64): string {
  const start = Buffer.from(filedata.slice(0, 8), "base64").toString("hex");
  return EXTENSIONS_BY_START.find(([known]) => start.startsWith(known))?.[1] ?? "jpg";
}

/**
 * Returns `wanted`, or a similar name if it is taken, because files are identified by their names. For example,
 * "scan.pdf" becomes "scan-2.pdf", and "scan-2.pdf" becomes "scan-3.pdf". Numbers with more than four digits are
 * probably dates, so they stay in the name.
 */
export function createUniqueFileName(wanted: string, taken: string[]): string {
  const dot = wanted.lastIndexOf(".");
  const [, stem = "", number = "1"] =
    /^(.*?)(?:-(\d{1,4}))?$/s.exec(dot > 0 ? wanted.slice(0, dot) : wanted) ?? [];
  const extension = dot > 0 ? wanted.slice(dot) : "";
  let name = wanted;
  for (let next = Number(number) + 1; taken.includes(name); next += 1) {
    name = `${stem}-${next}${extension}`;
  }
  return name;
}
