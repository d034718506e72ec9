interface Size {
  width: number;
  height: number;
}

/** The width and height of the frame in which the user places the QR code. */
export const FRAME = 265;
export const FRAME_BORDER_WIDTH = 8;
/** The vertical position of the frame: 0 is the top of the screen, and 1 is the centre. */
const QR_CODE_SECTION_RATIO = 0.6;

export function getFrameTopPosition({ height }: Size): number {
  return ((height - FRAME) / 2) * QR_CODE_SECTION_RATIO;
}

export function getFrameLeftPosition({ width }: Size): number {
  return (width - FRAME) / 2;
}
