import type { Locator } from "playwright-core";

interface DragPath {
  fromX?: number;
  toX?: number;
  toY?: number;
}

/** Drags with the mouse. The positions are relative to the top left corner of the target. */
export async function drag(target: Locator, { fromX = 0, toX = fromX, toY = 0 }: DragPath): Promise<void> {
  // `hover` also waits until nothing covers the target any more.
  await target.hover();
  const { x, y } = await getStableBoundingBox(target);
  const { mouse } = target.page();
  await mouse.move(x + fromX, y);
  await mouse.down();
  await mouse.move(x + toX, y + toY, { steps: 5 });
  await mouse.up();
}

/**
 * Drags with a finger, starting at half the height of the target. This scrolls the page unless the target handles the
 * gesture.
 */
export async function swipe(target: Locator, { fromX = 0, toX = fromX, toY = 0 }: DragPath): Promise<void> {
  const { x, y, height } = await getStableBoundingBox(target);
  const finger = await target.page().context().newCDPSession(target.page());
  const move = (type: "touchStart" | "touchMove", share: number) =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: [{ x: x + fromX + share * (toX - fromX), y: y + height / 2 + share * toY }],
    });
  await move("touchStart", 0);
  for (let step = 1; step <= 10; step += 1) {
    await move("touchMove", step / 10);
  }
  await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await finger.detach();
}

/** Returns the position and size of an element once it has stopped moving and growing. */
export async function getStableBoundingBox(target: Locator) {
  await (await target.elementHandle())?.waitForElementState("stable");
  return (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
}
