/*
 * Turns pages in the browser by scrolling the DOM node behind the scroll view by its own width.
 * One listener is on the document and one on the node, and the cleanup removes both.
 */
import type { ScrollView } from "common/views";
import { type RefObject, useEffect } from "react";

const DIRECTIONS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/** Lets the user turn the pages of a horizontal scroll view with the mouse wheel and the arrow keys. */
export function useWheelAndKeyPaging(scroller: RefObject<ScrollView | null>): void {
  useEffect(() => {
    // The ref is filled by the time effects run, but not during the first render.
    const element: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!element) {
      return;
    }
    const turn = (direction: number) =>
      element.scrollBy({ left: direction * element.clientWidth, behavior: "smooth" });
    const onKeyDown = (event: KeyboardEvent) => {
      const direction = DIRECTIONS[event.key];
      // Keys reach the document from everywhere, so those pressed inside a modal are ignored.
      const isBehindSheet = event.target instanceof Element && event.target.closest("[aria-modal=true]");
      if (direction && !isBehindSheet) {
        turn(direction);
      }
    };
    const onWheel = (event: WheelEvent) => {
      const page = event.target instanceof Element && event.target.closest("[data-app-list=page]");
      // A page taller than its viewport needs the wheel for its own vertical scrolling.
      const hasMoreBelow = page && page.scrollHeight > page.clientHeight;
      if (!hasMoreBelow && Math.abs(event.deltaY) > Math.abs(event.deltaX)) {
        turn(Math.sign(event.deltaY));
      }
    };
    document.addEventListener("keydown", onKeyDown);
    element.addEventListener("wheel", onWheel, { passive: true });
    return () => {
      document.removeEventListener("keydown", onKeyDown);
      element.removeEventListener("wheel", onWheel);
    };
  }, [scroller]);
}
