import type { Page } from "playwright-core";

/**
 * Presses buttons in the very moment in which the first of them comes, before anybody could read them: as the second half
 * of a double press does at its worst. The page does it by itself, so no slow computer gives the user time.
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
            // As the mouse. Views can't follow a finger that isn't there.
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
