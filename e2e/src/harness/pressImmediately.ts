import type { Page } from "playwright-core";

/**
 * Presses buttons the moment the first of them appears, before the user could have read anything. This is the worst
 * case of a double press. The code runs inside the page, so that a slow computer can't delay the presses.
 */
export async function pressImmediately(page: Page, ...testIds: string[]): Promise<void> {
  await page.evaluate(
    (ids) =>
      new Promise<void>((resolve) => {
        const press = () => {
          const places = ids.map((id) => {
            const button = [...document.querySelectorAll(`[data-testid="${id}"]`)].at(-1);
            const { x = 0, y = 0, width = 0, height = 0 } = button?.getBoundingClientRect() ?? {};
            const isThere = button?.checkVisibility({ visibilityProperty: true });
            return { isThere, clientX: x + width / 2, clientY: y + height / 2 };
          });
          if (!places[0]?.isThere) {
            return;
          }
          observer.disconnect();
          for (const place of places) {
            const target = document.elementFromPoint(place.clientX, place.clientY);
            // Use the mouse's pointer ID, because it always exists. Gesture handlers call `setPointerCapture`, which
            // fails for an unknown ID.
            for (const event of ["pointerdown", "pointerup", "click"]) {
              target?.dispatchEvent(new PointerEvent(event, { ...place, pointerId: 1, bubbles: true }));
            }
          }
          resolve();
        };
        const observer = new MutationObserver(press);
        observer.observe(document, { subtree: true, childList: true, attributes: true });
      }),
    testIds,
  );
}
