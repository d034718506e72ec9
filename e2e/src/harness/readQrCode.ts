/*
 * Takes a picture of the screen and decodes it in a second page of the same browser context, so
 * that the decoder's script stays out of the page under test. The picture travels there as base64
 * text.
 */
import { createRequire } from "node:module";
import type readCode from "jsqr";
import type { Page } from "playwright-core";

const READER = createRequire(import.meta.url).resolve("jsqr");

/** Returns the text of the QR code on the screen, or an empty string if there is none. */
export async function readQrCode(screen: Page): Promise<string> {
  const picture = await screen.screenshot();
  const page = await screen.context().newPage();
  await page.addScriptTag({ path: READER });
  const text = await page.evaluate(async (data) => {
    const { jsQR } = window as unknown as { jsQR: typeof readCode };
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const { width, height } = image;
    const canvas = new OffscreenCanvas(width, height).getContext("2d");
    canvas?.drawImage(image, 0, 0);
    const pixels = canvas?.getImageData(0, 0, width, height).data ?? new Uint8ClampedArray();
    // jsQR gives null if it finds no code, so the result is undefined here and becomes an empty
    // string below.
    return jsQR(pixels, width, height, { inversionAttempts: "dontInvert" })?.data;
  }, picture.toString("base64"));
  await page.close();
  return text ?? "";
}
