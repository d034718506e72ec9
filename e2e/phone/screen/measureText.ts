import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import opentype, { type Font } from "opentype.js";

/** A part of a text with a single style. */
export interface TextPart {
  text: string;
  isUpperCase: boolean | undefined;
  fontSize: number;
  fontWeight: number;
  lineHeight: number | undefined;
  letterSpacing: number;
}

const STYLES: [weight: number, style: string][] = [
  [400, "Regular"],
  [500, "Medium"],
  [900, "Bold"],
];
const fonts = new Map<string, Font>();
const widths = new Map<string, number>();

/** Returns the phone's font. `ensurePhoneFont` makes sure that it is installed. */
function getFont(weight: number): Font {
  const style = STYLES.find(([heaviest]) => weight <= heaviest)?.[1] ?? "Bold";
  let font = fonts.get(style);
  if (!font) {
    const file = execFileSync("fc-match", ["-f", "%{file}", `Roboto:style=${style}`], { encoding: "utf8" });
    const { buffer, byteOffset, byteLength } = readFileSync(file);
    font = opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength) as ArrayBuffer);
    fonts.set(style, font);
  }
  return font;
}

function getWidth(word: string, { fontSize, fontWeight, letterSpacing }: TextPart): number {
  const key = `${fontWeight} ${word}`;
  let width = widths.get(key);
  if (width === undefined) {
    const font = getFont(fontWeight);
    width =
      [...word].reduce((sum, sign) => sum + (font.charToGlyph(sign).advanceWidth ?? 0), 0) / font.unitsPerEm;
    widths.set(key, width);
  }
  return width * fontSize + letterSpacing * word.length;
}

/**
 * The line height of Roboto, and the extra room that Android leaves for accents above the first line and below the
 * last. Both are relative to the font size.
 */
const LINE = 1.172;
const ROOM = 0.155;

const isWord = (text: string) => !/^[ \n]/.test(text);

/** Splits a text into words and the spaces between them. A word can consist of several parts with different styles. */
function findWords(parts: TextPart[]): { text: string; size: number }[] {
  const words: { text: string; size: number }[] = [];
  for (const part of parts) {
    for (const text of part.text.match(/\n| +|[^ \n]+/g) ?? []) {
      const size = getWidth(text, part);
      const latest = words.at(-1);
      if (latest && isWord(latest.text) && isWord(text)) {
        latest.size += size;
      } else {
        words.push({ text, size });
      }
    }
  }
  return words;
}

/** Breaks a text into lines. Returns their number and the width of the longest one. */
function breakLines(parts: TextPart[], maxWidth: number) {
  let width = 0;
  let line = 0;
  let lines = 1;
  const endLine = () => {
    lines += 1;
    line = 0;
  };
  for (const { text, size } of findWords(parts)) {
    if (text === "\n") {
      endLine();
      continue;
    }
    if (isWord(text) && line > 0 && line + size > maxWidth + 0.01) {
      endLine();
    }
    line += size;
    // If a word is too long for one line, continue it on the next line.
    while (line > maxWidth + 0.01 && isWord(text) && maxWidth > 0) {
      width = maxWidth;
      lines += 1;
      line -= maxWidth;
    }
    width = Math.max(width, line);
  }
  return { width, lines };
}

/**
 * Text with `adjustsFontSizeToFit` shrinks by `FONT_SIZE_STEP` points at a time, until it fits or reaches
 * `MIN_FONT_SIZE`.
 */
const MIN_FONT_SIZE = 4;
const FONT_SIZE_STEP = 1 / 3;

export function getFontScaleToFit(parts: TextPart[], maxWidth: number, maxLines: number): number {
  const fullSize = Math.max(...parts.map(({ fontSize }) => fontSize));
  let size = fullSize;
  while (size > MIN_FONT_SIZE && breakLines(scaleText(parts, size / fullSize), maxWidth).lines > maxLines) {
    size -= FONT_SIZE_STEP;
  }
  return size / fullSize;
}

export function scaleText(parts: TextPart[], share: number): TextPart[] {
  return parts.map((part) => ({ ...part, fontSize: part.fontSize * share }));
}

export function measureText(parts: TextPart[], maxWidth: number, maxLines = Number.POSITIVE_INFINITY) {
  const { width, lines } = breakLines(parts, maxWidth);
  const tallest = Math.max(...parts.map(({ fontSize, lineHeight }) => lineHeight ?? fontSize * LINE), 0);
  const room = Math.max(...parts.map(({ fontSize, lineHeight }) => (lineHeight ? 0 : fontSize * ROOM)), 0);
  return { width: Math.ceil(Math.min(width, maxWidth)), height: Math.min(lines, maxLines) * tallest + room };
}
