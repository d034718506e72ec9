/**
 * Tells what on the screen nobody can press or read, however long he waits and however far he scrolls, or knows to scroll
 * to. Runs in the page, so it takes nothing from outside.
 */
export async function inspectControls(): Promise<string[]> {
  /** Milliseconds. Something may be on its way into its place. */
  const MAX_WAIT = 2000;
  const CONTROLS = "input, textarea, [role=button], [role=link], [role=tab], [role=radio], [role=switch]";
  /** Not by the page as a whole, which the phone's stand-in hides from hands while it works. */
  const HIDDEN = ":not(body)[aria-hidden=true]";
  const COVERED = `[inert] *, ${HIDDEN}, ${HIDDEN} *`;
  /** Points. Drawings may stand out a little. */
  const TOLERANCE = 2;

  const isOnShow = (element: Element) =>
    !element.matches(COVERED) && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const describe = (element: Element) =>
    `"${element.ariaLabel || element.textContent || (element as HTMLInputElement).placeholder || element.outerHTML.slice(0, 200)}"`;

  /** What the system's bars and the keyboard leave of the window. The phone's stand-in puts them beside the app. */
  const getFreeHeight = () => {
    const bars = [...document.querySelectorAll("html > aside")].map((bar) => bar.getBoundingClientRect());
    return {
      top: Math.max(0, ...bars.filter(({ top }) => top === 0).map(({ bottom }) => bottom)),
      bottom: Math.min(innerHeight, ...bars.filter(({ top }) => top > 0).map(({ top }) => top)),
    };
  };

  /** How far an element can be moved within its lists, up and down, and to either side. */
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
    // Of the ground beside a dialog, and of what is larger than the window, the middle is enough.
    const isGround = control.matches("div:empty");
    const rest = isGround ? box.height / 2 : Math.max(0, (box.height - (free.bottom - free.top)) / 2);
    const isInHeight =
      box.bottom - reach.up - rest <= free.bottom + TOLERANCE &&
      box.top + reach.down + rest >= free.top - TOLERANCE;
    // A row that was drawn aside stands out.
    const middle = box.left + box.width / 2;
    const isInWidth = middle - reach.left <= innerWidth && middle + reach.right >= 0;
    return isInHeight && isInWidth
      ? undefined
      : `can't be reached at ${Math.round(box.left)}, ${Math.round(box.top)}`;
  };

  const isDrawn = (element: Element) =>
    element.matches(`${CONTROLS}, img, svg`) ||
    [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

  /** A button beneath the keyboard, with room for it between that and the field in which the user types: nothing tells of it. */
  const findLostControl = () => {
    const field = document.activeElement;
    if (!field?.matches("input, textarea")) {
      return [];
    }
    const place = field.getBoundingClientRect();
    const free = getFreeHeight();
    let end = place.bottom;
    const boxes = [...document.querySelectorAll("body *")]
      .filter((element) => isDrawn(element) && isOnShow(element))
      .map((element) => ({ element, box: element.getBoundingClientRect() }))
      .filter(({ box }) => box.top >= end && box.left < place.right && box.right > place.left)
      .sort((one, other) => one.box.top - other.box.top);
    for (const { element, box } of boxes) {
      if (box.bottom > free.bottom + TOLERANCE) {
        const isLost = box.top >= free.bottom - TOLERANCE && free.bottom - end >= box.height;
        return isLost && element.matches(CONTROLS) ? [`${describe(element)} is below an empty page`] : [];
      }
      end = Math.max(end, box.bottom);
    }
    return [];
  };

  /** Lists in frames that have no height, as a phone gives them where it expects the content to have one. */
  const isCollapsed = (frame: Element) => {
    const { overflowX, overflowY } = getComputedStyle(frame);
    return (
      (overflowY !== "visible" && frame.clientHeight < 1 && frame.scrollHeight > 1) ||
      (overflowX !== "visible" && frame.clientWidth < 1 && frame.scrollWidth > 1)
    );
  };

  const findFaults = () => [
    ...[...document.querySelectorAll(`:is(${CONTROLS}):not([aria-disabled=true])`)]
      .filter(isOnShow)
      .flatMap((control) => {
        const fault = findFault(control);
        return fault ? [`${describe(control)} ${fault}`] : [];
      }),
    ...findLostControl(),
    ...[...document.querySelectorAll("div")]
      .filter((frame) => isOnShow(frame) && frame.textContent && isCollapsed(frame))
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
