/**
 * Builds a PDF by hand from positioned pieces of text. The lines are split into pages, each page
 * becomes a string of drawing commands, and all objects are joined while their offsets are noted
 * for the table at the end. Sizes are in points.
 */
const WIDTH = 595;
const HEIGHT = 842;
const MARGIN = 40;
const LINE_HEIGHT = 16;
const FONT_SIZE = 9;
/**
 * (842 - 80) / 16 is 47.625, so a page holds 47 lines.
 */
const LINES_PER_PAGE = Math.floor((HEIGHT - 2 * MARGIN) / LINE_HEIGHT);

export interface PdfCell {
  text: string;
  /** The distance from the left margin, in points. */
  x: number;
}

/**
 * Characters that don't fit in one byte become "?". Brackets and backslashes get a backslash,
 * because brackets delimit text in a PDF.
 */
function pdfText(text: string): string {
  return text.replace(/[^\x20-\xff]/g, "?").replace(/[\\()]/g, "\\$&");
}

function drawPage(lines: PdfCell[][]): string {
  return lines
    .flatMap((cells, line) =>
      cells.map(({ text, x }) => {
        // PDF counts y from the bottom edge, so the first line is at 842 - 40 - 16 = 786.
        const y = HEIGHT - MARGIN - (line + 1) * LINE_HEIGHT;
        return `BT /F1 ${FONT_SIZE} Tf ${MARGIN + x} ${y} Td (${pdfText(text)}) Tj ET`;
      }),
    )
    .join("\n");
}

/** Creates a PDF from lines of text, with as many A4 pages as they need. */
export function createPdf(lines: PdfCell[][]): Uint8Array<ArrayBuffer> {
  const pages: string[] = [];
  for (let start = 0; start < lines.length; start += LINES_PER_PAGE) {
    pages.push(drawPage(lines.slice(start, start + LINES_PER_PAGE)));
  }
  // Objects 1 to 3 are the catalog, the page list and the font. Each page then takes two numbers:
  // 4 and 5 for the first, 6 and 7 for the second.
  const firstPage = 4;
  const pageIds = pages.map((_, index) => firstPage + 2 * index);
  // An object's number is its position here plus one, so the order must match the references.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    `<< /Type /Pages /Count ${pages.length} /Kids [${pageIds.map((id) => `${id} 0 R`).join(" ")}] >>`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>",
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources << /Font << /F1 3 0 R >> >> /Contents ${firstPage + 2 * index + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = "%PDF-1.4\n";
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Each table entry must be exactly 20 bytes long, hence the padding and the space before the
    // line break.
    return `${String(offset).padStart(10, "0")} 00000 n \n`;
  });
  // Counts the free entry 0 as well.
  const size = objects.length + 1;
  const tableStart = file.length;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join("")}`;
  file += `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${tableStart}\n%%EOF\n`;
  // Write one byte per character, because the offsets in the file were counted in characters.
  return Uint8Array.from(Buffer.from(file, "latin1"));
}
