/**
 * Finds layout problems:
 * - controls that the user can't reach, even by scrolling
 * - a control that the keyboard covers, although there is room for it above the keyboard
 * - text in an element without height or width
 *
 * Runs in the page, so it can't use anything outside this function.
 */
export async function findControlProblems(): Promise<string[]> {
  /** Milliseconds. Controls may still be moving into place. */
  const MAX_WAIT = 2000;
  const CONTROLS = "input, textarea, [role=button], [role=link], [role=tab], [role=radio], [role=switch]";
  /** Hidden elements, except for the body. The simulated phone hides the body while it is handling an input. */
  const HIDDEN = ":not(body)[aria-hidden=true]";
  const COVERED = `[inert] *, ${HIDDEN}, ${HIDDEN} *`;
  /** Points. An element may extend this far beyond the visible part of the window. */
  const TOLERANCE = 2;

  const isVisible = (element: Element) =>
    !element.matches(COVERED) && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const describe = (element: Element) =>
    `"${element.ariaLabel || element.textContent || (element as HTMLInputElement).placeholder || element.outerHTML.slice(0, 200)}"`;

  /**
   * Returns the part of the window that the system bars and the keyboard don't cover. On the simulated phone, the bars
   * and the keyboard are siblings of the `body` element.
   */
  const getFreeHeight = () => {
    const bars = [...document.querySelectorAll("html > aside")].map((bar) => bar.getBoundingClientRect());
    return {
      top: Math.max(0, ...bars.filter(({ top }) => top === 0).map(({ bottom }) => bottom)),
      bottom: Math.min(innerHeight, ...bars.filter(({ top }) => top > 0).map(({ top }) => top)),
    };
  };

  /** Returns how far the user can move an element in each direction by scrolling the lists around it. */
  const findReach = (element: Element) => {
    const reach = { up: 0, down: 0, left: 0, right: 0 };
    for (let frame = element.parentElement; frame; frame = frame.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(frame);
      if (/auto|scroll/.test(overflowY)) {
        reach.down += frame.scrollTop;
        reach.up += frame.scrollHeight - frame.clientHeight - frame.scrollTop;
      }
      if (/auto|scroll/.test(overflowX)) {
        reach.right += frame.scrollLeft;
        reach.left += frame.scrollWidth - frame.clientWidth - frame.scrollLeft;
      }
    }
    return reach;
  };

  const findFault = (control: Element) => {
    const box = control.getBoundingClientRect();
    if (box.width < 1 || box.height < 1) {
      return "has no size";
    }
    const free = getFreeHeight();
    const reach = findReach(control);
    // Allow the edges to be out of reach if the control is a backdrop or taller than the visible part of the window.
    const isBackdrop = control.matches("div:empty");
    const rest = isBackdrop ? box.height / 2 : Math.max(0, (box.height - (free.bottom - free.top)) / 2);
    const isInHeight =
      box.bottom - reach.up - rest <= free.bottom + TOLERANCE &&
      box.top + reach.down + rest >= free.top - TOLERANCE;
    // Only check the middle, because a row that has been swiped aside extends beyond the window.
    const middle = box.left + box.width / 2;
    const isInWidth = middle - reach.left <= innerWidth && middle + reach.right >= 0;
    return isInHeight && isInWidth
      ? undefined
      : `can't be reached at ${Math.round(box.left)}, ${Math.round(box.top)}`;
  };

  const isDrawn = (element: Element) =>
    element.matches(`${CONTROLS}, img, svg`) ||
    [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

  /**
   * Finds a control that the keyboard covers, although there is room for it between the focused field and the keyboard.
   * The user might never notice such a control.
   */
  const findLostControl = () => {
    const field = document.activeElement;
    if (!field?.matches("input, textarea")) {
      return [];
    }
    const place = field.getBoundingClientRect();
    const free = getFreeHeight();
    let end = place.bottom;
    const boxes = [...document.querySelectorAll("body *")]
      .filter((element) => isDrawn(element) && isVisible(element))
      .map((element) => ({ element, box: element.getBoundingClientRect() }))
      .filter(({ box }) => box.top >= end && box.left < place.right && box.right > place.left)
      .sort((one, other) => one.box.top - other.box.top);
    for (const { element, box } of boxes) {
      if (box.bottom > free.bottom + TOLERANCE) {
        const isLost = box.top >= free.bottom - TOLERANCE && free.bottom - end >= box.height;
        return isLost && element.matches(CONTROLS)
          ? [`${describe(element)} is hidden below the keyboard, although there is room above it`]
          : [];
      }
      end = Math.max(end, box.bottom);
    }
    return [];
  };

  /**
   * Whether an element has content, but no height or width. On a phone, this happens if a view should get its height
   * from its content, but has `flex: 1`.
   */
  const isCollapsed = (frame: Element) => {
    const { overflowX, overflowY } = getComputedStyle(frame);
    return (
      (overflowY !== "visible" && frame.clientHeight < 1 && frame.scrollHeight > 1) ||
      (overflowX !== "visible" && frame.clientWidth < 1 && frame.scrollWidth > 1)
    );
  };

  const findFaults = () => [
    ...[...document.querySelectorAll(`:is(${CONTROLS}):not([aria-disabled=true])`)]
      .filter(isVisible)
      .flatMap((control) => {
        const fault = findFault(control);
        return fault ? [`${describe(control)} ${fault}`] : [];
      }),
    ...findLostControl(),
    ...[...document.querySelectorAll("div")]
      .filter((frame) => isVisible(frame) && frame.textContent && isCollapsed(frame))
      .map((frame) => `${describe(frame)} is in a frame without height or width`),
  ];

  const end = performance.now() + MAX_WAIT;
  let faults = findFaults();
  while (faults.length > 0 && performance.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    faults = findFaults();
  }
  return faults;
}
