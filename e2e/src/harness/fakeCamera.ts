import { mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { create } from "qrcode";

/** The text of the QR code that the simulated cameras see. */
export const PAYMENT_CODE = "ethereum:0x1111111111111111111111111111111111111111?amount=0.5";

const VIDEO = join(import.meta.dirname, "../../dist/camera.y4m");
const SIZE = 480;
const MARGIN = 4;
const WHITE = 235;
const BLACK = 16;
const NO_COLOR = 128;

/** Browsers started with these arguments use the latest video of `writeCameraVideo` as their camera. */
export const CAMERA_ARGUMENTS = [
  "--use-fake-ui-for-media-stream",
  "--use-fake-device-for-media-stream",
  `--use-file-for-fake-video-capture=${VIDEO}`,
];

/** Writes the video that `CAMERA_ARGUMENTS` refers to. It shows a QR code with this text. */
export function writeCameraVideo(text: string): void {
  const { modules } = create(text, {});
  const scale = Math.floor(SIZE / (modules.size + 2 * MARGIN));
  const luma = Buffer.alloc(SIZE * SIZE, WHITE);
  for (let y = 0; y < modules.size * scale; y += 1) {
    for (let x = 0; x < modules.size * scale; x += 1) {
      if (modules.get(Math.floor(y / scale), Math.floor(x / scale))) {
        luma[(y + MARGIN * scale) * SIZE + x + MARGIN * scale] = BLACK;
      }
    }
  }
  const chroma = Buffer.alloc((SIZE * SIZE) / 2, NO_COLOR);
  const header = `YUV4MPEG2 W${SIZE} H${SIZE} F10:1 Ip A1:1 C420mpeg2\n`;
  mkdirSync(dirname(VIDEO), { recursive: true });
  writeFileSync(VIDEO, Buffer.concat([Buffer.from(`${header}FRAME\n`), luma, chroma]));
}
