/**
 * Waits until the current screen has finished loading and moving, and returns the problems that it finds there. Runs in
 * the page, so it can't use anything outside this function.
 */
export async function findScreenProblems(): Promise<string[]> {
  /** Milliseconds. */
  const MAX_WAIT = 15_000;
  const CONTROLS = "input, [role~=button], [role~=link], [role~=tab]";
  /** Points. Elements that start above this height belong to the header, not to the page below it. */
  const BAR = 50;
  /**
   * The phone's tabs, and everything that the wide layout shows next to the page. These elements may be visible while
   * the page itself is still blank.
   */
  const BESIDE = "[role=tab], [data-testid=beside-page]";
  const COVERED = "[inert] *, [aria-hidden=true], [aria-hidden=true] *, script, style, noscript";

  const isVisible = (element: Element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    const isInWindow = top < innerHeight && bottom > 0 && left < innerWidth && right > 0;
    return isInWindow && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  };
  const isReachable = (element: Element) => !element.matches(COVERED) && isVisible(element);

  const findWords = (node: Node, pattern: RegExp) =>
    [...(node.textContent ?? "").matchAll(pattern)].map(({ 0: word, index }) => {
      const range = document.createRange();
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      return { word, rects: [...range.getClientRects()].filter(({ width }) => width > 0) };
    });

  const findTexts = () => {
    const texts: { node: Node; element: Element; rects: DOMRect[] }[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const node = walker.currentNode;
      const element = node.parentElement;
      if (element && node.textContent?.trim() && isReachable(element)) {
        // Leave out the space at the end of a line, which may extend beyond the text's box.
        const rects = findWords(node, /\S+/g).flatMap((word) => word.rects);
        texts.push({ node, element, rects });
      }
    }
    return texts;
  };

  /** Whether a skeleton or spinner is visible. Their animations never end. */
  const isLoading = () =>
    document.getAnimations().some(({ effect }) => {
      const { target } = effect as KeyframeEffect;
      const isEndless = effect?.getComputedTiming().iterations === Number.POSITIVE_INFINITY;
      return isEndless && target && !target.closest("[inert]") && isVisible(target);
    });

  const getLines = (rects: DOMRect[]) => new Set(rects.map(({ top }) => Math.round(top))).size;

  /** Returns a word that is split between two lines. Long wallet addresses and links are allowed to be split. */
  const findBrokenWord = (node: Node) =>
    findWords(node, /(?<![^\s(])\p{L}{2,}(?=[\s.,:;!?)]|$)/gu).find(({ rects }) => getLines(rects) > 1)?.word;

  const isCut = (element: Element, rects: DOMRect[]) => {
    const { textOverflow } = getComputedStyle(element);
    if (textOverflow === "ellipsis" && element.scrollWidth > element.clientWidth + 1) {
      // Allow wallet addresses and links to be shortened.
      return !/\S{25}/.test(element.textContent ?? "");
    }
    const place = element.closest("div")?.getBoundingClientRect();
    if (place && rects.some(({ top, height }) => top + height / 2 > place.bottom)) {
      return true;
    }
    for (let frame: Element | null = element; frame; frame = frame.parentElement) {
      const { overflowX } = getComputedStyle(frame);
      const box =
        frame === document.documentElement ? { left: 0, right: innerWidth } : frame.getBoundingClientRect();
      if (frame.scrollWidth > frame.clientWidth && (overflowX === "auto" || overflowX === "scroll")) {
        return false;
      }
      const isFrame = overflowX !== "visible" || frame === document.documentElement;
      if (isFrame && rects.some(({ left, right }) => left < box.left - 1 || right > box.right + 1)) {
        return true;
      }
    }
    return false;
  };

  const findControls = () => [...document.querySelectorAll(CONTROLS)].filter(isReachable);

  /**
   * Returns the enabled controls that ignore touches. Some screens do this until the user has had time to read them.
   */
  const findUnresponsiveControls = () =>
    findControls().filter(
      (control) => control.ariaDisabled !== "true" && getComputedStyle(control).pointerEvents === "none",
    );

  const isPlaceholderCut = (field: HTMLInputElement) => {
    const { fontWeight, fontSize, fontFamily, paddingLeft, paddingRight } = getComputedStyle(field);
    const pen = document.createElement("canvas").getContext("2d") as CanvasRenderingContext2D;
    pen.font = `${fontWeight} ${fontSize} ${fontFamily}`;
    const room = field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
    return field.value === "" && pen.measureText(field.placeholder).width > room;
  };

  const describeScreen = () =>
    [
      ...findTexts().map(({ node, rects }) => `${node.textContent}${rects[0]?.x},${rects[0]?.y}`),
      ...findControls().map((control) => control.getBoundingClientRect().y),
    ].join();

  const isOnPage = (element: Element) =>
    !element.closest(BESIDE) && element.getBoundingClientRect().top >= BAR;
  const isBlank = () => ![...findTexts().map(({ element }) => element), ...findControls()].some(isOnPage);

  const end = performance.now() + MAX_WAIT;
  let latest = "";
  let calm = 0;
  while (calm < 3 && performance.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 30));
    // Also wait for the next frame, because nothing on the page moves until then. On a busy machine, the next frame may
    // take longer than the pause above.
    await new Promise(requestAnimationFrame);
    const next = describeScreen();
    const isReady = !isBlank() && !isLoading() && findUnresponsiveControls().length === 0;
    calm = next === latest && isReady ? calm + 1 : 0;
    latest = next;
  }

  const texts = findTexts();
  const problems = texts.flatMap(({ node, element, rects }) => {
    const word = getLines(rects) > 1 ? findBrokenWord(node) : undefined;
    return word || isCut(element, rects) ? `"${word ?? node.textContent}" doesn't fit` : [];
  });
  const fields = [...document.querySelectorAll("input")].filter(isReachable);
  problems.push(...fields.filter(isPlaceholderCut).map(({ placeholder }) => `"${placeholder}" doesn't fit`));
  if (calm < 3) {
    problems.push(isBlank() ? "is blank" : "never stops loading");
  }
  problems.push(
    ...findUnresponsiveControls().map(
      ({ ariaLabel, textContent }) => `"${ariaLabel ?? textContent}" ignores touches`,
    ),
  );
  if (findControls().length === 0) {
    problems.push("has no controls");
  }
  if (
    [...document.querySelectorAll("[role=dialog]")].some((dialog) => isReachable(dialog) && !dialog.ariaLabel)
  ) {
    problems.push("has a dialog without a name");
  }
  // Ignore empty alerts, which are on the screen before there is anything to report.
  const alerts = [...document.querySelectorAll("[role=alert]:not(:empty)")].filter(isReachable);
  return [...problems, ...alerts.map(({ textContent }) => `says "${textContent}"`)];
}
