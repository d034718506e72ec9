/*
 * Checks how Markdown is parsed, how parsed tokens are styled and how QR codes are drawn. `write`
 * flattens a token tree into one line, so each parser case can state its expected tree as a
 * string. The QR test reads the drawn path back into a grid and compares that with the squares
 * from the `qrcode` library.
 */
import { create } from "qrcode";
import { describe, expect, it } from "vitest";
import { createMarkdownStyles, lexMarkdown, type MarkdownToken, pickMarkdownStyle, QR } from ".";

/** Formats text tokens as their text, and all others as "type(content)". */
function write({ type, tokens, text, href }: MarkdownToken): string {
  // Children are joined with "|", so the string shows where one token ends and the next begins.
  const content = tokens ? tokens.map(write).join("|") : (text ?? "");
  return type === "text" ? content : `${type}${href ? `:${href}` : ""}(${content})`;
}

describe("lexMarkdown", () => {
  it.each([
    ["Press [here](X) or **ask *us***", "paragraph(Press |link:X(here)| or |strong(ask |em(us)))"],
    ["One\n\nTwo", "paragraph(One) space() paragraph(Two)"],
    ["2 \\* 3 for <amount> &amp; fee", "paragraph(2 |*| 3 for |<amount>| &amp; fee)"],
    ["<b>Now</b>", "paragraph(<b>|Now|</b>)"],
    ["", ""],
  ])("parses the Markdown text %j", (text, expected) => {
    expect(lexMarkdown(text).map(write).join(" ")).toBe(expected);
  });

  it("removes HTML tags if the caller asks for that", () => {
    // Each tag leaves an empty text token behind, so separators remain on both sides of "Now".
    expect(lexMarkdown("<b>Now</b>", true).map(write).join(" ")).toBe("paragraph(|Now|)");
  });
});

it("merges the caller's text styles into the default styles for Markdown", () => {
  const styles = createMarkdownStyles({ styles: { paragraph: { color: "red" } }, globalFontSize: 14 });
  const paragraph = { type: "paragraph" };
  expect(pickMarkdownStyle(paragraph, undefined, styles)).toEqual({ fontSize: 14, color: "red" });
  // The top margin depends on the token before: 7 after a heading, none after a space.
  expect(pickMarkdownStyle(paragraph, { type: "heading" }, styles)).toMatchObject({ marginTop: 7 });
  expect(pickMarkdownStyle(paragraph, { type: "space" }, styles)).not.toHaveProperty("marginTop");
});

it("draws every dark square of a QR code, and a margin around the code", () => {
  const text = "bitcoin:bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq";
  const { size, data } = create(text, { errorCorrectionLevel: "M" }).modules;
  const rendered = new Uint8Array(size * size);
  for (const [, x, y, length] of QR(text).matchAll(/M(\d+) (\d+)h(\d+)v1H\1z/g)) {
    // Takes off the margin of 1, so `M1 1h7v1H1z` fills squares 0 to 6 of the first row.
    const start = (Number(y) - 1) * size + Number(x) - 1;
    rendered.fill(1, start, start + Number(length));
  }
  expect(rendered).toEqual(Uint8Array.from(data));
  expect(QR(text)).toContain(`viewBox="0 0 ${size + 2} ${size + 2}"`);
  expect(QR("")).not.toContain("path");
});
