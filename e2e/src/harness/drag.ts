import type { Locator } from "playwright-core";

interface Way {
  fromX?: number;
  toX?: number;
  toY?: number;
}

/** Draws with the mouse, from and to places seen from the corner of the target. */
export async function drag(target: Locator, { fromX = 0, toX = fromX, toY = 0 }: Way): Promise<void> {
  // Waits until the target has come to rest.
  await target.hover();
  const { x, y } = (await target.boundingBox()) ?? { x: 0, y: 0 };
  const { mouse } = target.page();
  await mouse.move(x + fromX, y);
  await mouse.down();
  await mouse.move(x + toX, y + toY, { steps: 5 });
  await mouse.up();
}
