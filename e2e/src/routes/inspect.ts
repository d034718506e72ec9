/** What somebody sees on the screen, as soon as it has come to rest. Runs in the page. */
export async function inspect() {
  const MASK = "[inert] *, [aria-hidden=true], [aria-hidden=true] *";
  const isInReach = (element: Element) =>
    !element.matches(MASK) && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  // An animation that repeats forever, such as a spinner, means that the screen is still loading.
  // Animations that are paused, hidden or inside an inert part don't count, because they would
  // hold up the loop below until its time limit.
  const isEndless = (animation: Animation) => {
    const effect = animation.effect as KeyframeEffect | null;
    const target = effect?.target;
    return (
      animation.playState === "running" &&
      effect?.getComputedTiming().iterations === Infinity &&
      target != null &&
      !target.closest("[inert]") &&
      target.checkVisibility()
    );
  };
  const getTexts = () => {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: { node: Node; element: Element; text: string; rects: DOMRect[] }[] = [];
    while (walker.nextNode()) {
      const node = walker.currentNode;
      const element = node.parentElement;
      const text = node.textContent?.trim() ?? "";
      if (!element || text === "" || element.closest("script, style, noscript") || !isInReach(element))
        continue;
      const range = document.createRange();
      range.selectNodeContents(node);
      // Without boxes of zero width, each text that is kept has at least one box, whose position
      // `sign` can use.
      const rects = [...range.getClientRects()].filter(({ width }) => width > 0);
      if (rects.length > 0) texts.push({ node, element, text, rects });
    }
    return texts;
  };
  // Joins each text with its position, so the result changes when a text moves as well as when its
  // words change.
  const sign = () =>
    getTexts()
      .map(({ text, rects }) => `${text}${rects[0]?.x},${rects[0]?.y}`)
      .join("|");
  let latest = "";
  let calm = 0;
  const start = performance.now();
  // Three unchanged passes in a row are needed. The first pass only sets `latest`, so a still
  // screen takes at least four passes, or about 160 ms. After 6 seconds, the loop gives up.
  while (calm < 3 && performance.now() - start < 6000) {
    await new Promise((resolve) => setTimeout(resolve, 40));
    const next = sign();
    // An empty result never counts as calm. Otherwise, a blank page would equal the initial
    // `latest` and pass as finished.
    calm = next === latest && next !== "" && !document.getAnimations().some(isEndless) ? calm + 1 : 0;
    latest = next;
  }
  const problems: string[] = [];
  for (const { node, element, text, rects } of getTexts()) {
    // Finds the nearest ancestor that scrolls sideways. Text beyond its edge can be scrolled into
    // view, so it isn't reported as outside or cut.
    const scroller = (() => {
      for (let e: Element | null = element; e; e = e.parentElement) {
        const { overflowX } = getComputedStyle(e);
        if ((overflowX === "auto" || overflowX === "scroll") && e.scrollWidth > e.clientWidth + 1) return e;
      }
      return null;
    })();
    const style = getComputedStyle(element);
    if (!scroller && rects.some(({ left, right }) => left < -1 || right > innerWidth + 1))
      problems.push(`outside: ${text}`);
    if (style.textOverflow === "ellipsis" && element.scrollWidth > element.clientWidth + 1)
      problems.push(`short: ${text}`);
    else if (!scroller) {
      for (let e: Element | null = element; e; e = e.parentElement) {
        const { overflowX } = getComputedStyle(e);
        if (overflowX !== "visible") {
          const box = e.getBoundingClientRect();
          // Allows one pixel for rounding: if the box ends at 300, a text that ends at 300.6
          // passes, but one that ends at 302 is reported. The `break` limits this to one report
          // per text.
          if (rects.some(({ left, right }) => left < box.left - 1 || right > box.right + 1)) {
            problems.push(`cut: ${text}`);
            break;
          }
        }
      }
    }
    if (new Set(rects.map(({ top }) => Math.round(top))).size > 1) {
      // Search the untrimmed content of the node, because the range needs offsets within the node
      // itself. The offsets in `text` would be too small after leading spaces.
      for (const match of (node.textContent ?? "").matchAll(/\p{L}{2,25}/gu)) {
        const range = document.createRange();
        range.setStart(node, match.index);
        range.setEnd(node, match.index + match[0].length);
        if (new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1)
          problems.push(`broken: ${match[0]}`);
      }
    }
  }
  // The title below comes from the last of these groups in document order, and is `undefined` if
  // there is none.
  const groups = [...document.querySelectorAll("[role=group][aria-label]")].filter(isInReach);
  return {
    wait: calm < 3 ? (latest.length === 0 ? "blank" : "endless") : undefined,
    ms0: Math.round(performance.now() - start),
    title: groups.at(-1)?.ariaLabel,
    doc: document.title,
    problems: problems.length ? problems : undefined,
  };
}
