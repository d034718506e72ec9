import type { OutputOf } from "../messages";
import type { Drawing } from "../screen/appearance";
import { closeWebView, showWebView } from "./browserAndWebViews";

const SVG = "http://www.w3.org/2000/svg";
const SVG_ELEMENT =
  /^(svg|g|path|rect|circle|ellipse|line|defs|mask|clipPath|linearGradient|radialGradient)$/;

/** The nodes of the page, by the tag of the view that they show. */
const nodes = new Map<number, Node>([[0, document.body]]);
const tags = new WeakMap<Node, number>();
/** How often the user has edited each field. */
const counts = new WeakMap<Node, number>();

/** Returns the tag of the view that this part of the page belongs to, or 0 if it belongs to none. */
export function findViewTag(target: EventTarget | null): number {
  for (let node = target as Node | null; node; node = node.parentNode) {
    const tag = tags.get(node);
    if (tag !== undefined) {
      return tag;
    }
  }
  return 0;
}

export function incrementEditCount(field: Node): number {
  const count = (counts.get(field) ?? 0) + 1;
  counts.set(field, count);
  return count;
}

export function draw({ changes: { views, children } }: OutputOf<"draw">): void {
  const keepPlaces = findPlaces();
  const keepField = findField();
  for (const [tag, drawing] of Object.entries(views)) {
    if (drawing) {
      drawView(Number(tag), drawing);
    } else {
      closeWebView(Number(tag));
      (nodes.get(Number(tag)) as ChildNode | undefined)?.remove();
      nodes.delete(Number(tag));
    }
  }
  for (const [tag, order] of Object.entries(children)) {
    const parent = nodes.get(Number(tag));
    order.forEach((child, index) => {
      const node = nodes.get(child);
      if (parent && node && parent.childNodes[index] !== node) {
        parent.insertBefore(node, parent.childNodes[index] ?? null);
      }
    });
  }
  keepPlaces();
  keepField();
  focusPendingField();
}

function drawView(tag: number, { element, attributes, content }: Drawing): void {
  const known = nodes.get(tag);
  if (element === "") {
    const text = known ?? document.createTextNode("");
    text.textContent = attributes.text ?? "";
    nodes.set(tag, text);
    return;
  }
  const isNew = known?.nodeName.toLowerCase() !== element.toLowerCase();
  const view = isNew ? createElement(element) : (known as HTMLElement);
  for (const { name } of [...view.attributes]) {
    if (!(name in attributes)) {
      view.removeAttribute(name);
    }
  }
  for (const [name, value] of Object.entries(attributes)) {
    if (view.getAttribute(name) !== value) {
      view.setAttribute(name, value);
    }
  }
  if (content !== undefined) {
    view.innerHTML = content;
  }
  nodes.set(tag, view);
  tags.set(view, tag);
  const { "data-text": text, "data-changes": changes, "data-url": url, "data-script": script } = attributes;
  if (text !== undefined) {
    setText(view as HTMLInputElement, text, Number(changes));
  }
  if (isNew && url !== undefined) {
    showWebView(tag, url, script);
  }
}

function createElement(name: string): HTMLElement {
  return SVG_ELEMENT.test(name)
    ? (document.createElementNS(SVG, name) as unknown as HTMLElement)
    : document.createElement(name);
}

function setText(field: HTMLInputElement, text: string, changes: number): void {
  // Keep the current text if the user has typed more in the meantime.
  if (changes >= (counts.get(field) ?? 0) && field.value !== text) {
    field.value = text;
  }
}

/**
 * Keeps the visible rows of lists with `maintainVisibleContentPosition` in place when rows are added above them. Call
 * this before a change, and the returned function after it.
 */
function findPlaces(): () => void {
  const places = [...document.querySelectorAll<HTMLElement>("[data-first-kept]")].map((list) => {
    const rows = [...(list.firstElementChild?.children ?? [])] as HTMLElement[];
    const row = rows
      .slice(Number(list.dataset.firstKept))
      .find(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > list.scrollTop);
    return { list, row, top: row?.offsetTop ?? 0 };
  });
  return () => {
    for (const { list, row, top } of places) {
      if (row?.isConnected && row.offsetTop !== top) {
        list.scrollTop += row.offsetTop - top;
      }
    }
  };
}

/**
 * Scrolls the focused field back into view if the list that contains it becomes shorter. Scrolls no further than
 * necessary, so content below the field may stay hidden. Call this before a change, and the returned function after it.
 */
function findField(): () => void {
  const field = document.activeElement;
  const lists: { list: Element; height: number }[] = [];
  for (let list = field?.parentElement; list; list = list.parentElement) {
    if (getComputedStyle(list).overflowY === "auto") {
      lists.push({ list, height: list.clientHeight });
    }
  }
  return () => {
    if (lists.some(({ list, height }) => list.clientHeight < height)) {
      field?.scrollIntoView({ block: "nearest" });
    }
  };
}

/** The field that should get the focus. A phone can focus a field before it is visible, but a browser can't. */
let fieldToFocus: HTMLInputElement | undefined;

function focusPendingField(): void {
  fieldToFocus?.focus();
  if (!fieldToFocus?.isConnected || document.activeElement === fieldToFocus) {
    fieldToFocus = undefined;
  }
}

/** Carries out a command for a view, such as focusing or scrolling it. */
export function runViewCommand({ tag, name, args: [first, second] }: OutputOf<"command">): void {
  const view = nodes.get(tag) as HTMLInputElement | undefined;
  if (name === "focus") {
    fieldToFocus = view;
    focusPendingField();
  } else if (name === "blur") {
    view?.blur();
  } else if (name === "scrollTo") {
    view?.scrollTo({ left: Number(first), top: Number(second) });
  } else if (name === "scrollToEnd") {
    view?.scrollTo({ top: view.scrollHeight });
  } else if (name === "setTextAndSelection" && view && typeof second === "string") {
    setText(view, second, Number(first));
  }
}
