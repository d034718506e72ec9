/*
 * Draws the dark squares of a QR code as one SVG path, with one rectangle for each horizontal run
 * of them.
 */
import { create } from "qrcode";

const MARGIN = 1;

/** Returns an SVG document that shows the text as a QR code. */
export function QR(text: string): string {
  if (!text) {
    return '<svg xmlns="http://www.w3.org/2000/svg"></svg>';
  }
  const { modules } = create(text, { errorCorrectionLevel: "M" });
  const side = modules.size + 2 * MARGIN;
  let path = "";
  for (let row = 0; row < modules.size; row++) {
    for (let column = 0; column < modules.size; column++) {
      const start = column;
      // This moves the outer loop's own counter, whose next step then skips the light square that
      // ended the run.
      while (column < modules.size && modules.get(row, column)) {
        column++;
      }
      if (column > start) {
        path += `M${start + MARGIN} ${row + MARGIN}h${column - start}v1H${start + MARGIN}z`;
      }
    }
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}"><path fill="black" d="${path}"/></svg>`;
}
