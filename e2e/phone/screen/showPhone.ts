import type { Input, Output } from "../messages";

interface Surroundings {
  REACT_NAVIGATION_DEVTOOLS?: { set(navigator: object): void };
  /** How large the user wants all texts. */
  fontScale?: number;
}

/**
 * Makes a page the screen of the phone that listens at the port. It draws what it is told, and tells what is done to it.
 * Runs in the page, so it takes nothing from outside.
 */
export function showPhone(port: number): void {
  const target = new URLSearchParams(location.search).get("back");
  if (target) {
    window.opener.dispatchEvent(new CustomEvent("link", { detail: target + location.hash }));
    window.close();
    return;
  }
  const surroundings = globalThis as unknown as Surroundings;
  const SVG = "http://www.w3.org/2000/svg";
  const phone = new WebSocket(`ws://127.0.0.1:${port}`);
  let pending = 0;
  /** Nobody finds anything on the screen before the phone has reacted: what is there may be about to go. */
  const send = (input: Input) => {
    if (phone.readyState === WebSocket.OPEN) {
      phone.send(JSON.stringify(input));
      if (input.type !== "start") {
        pending += 1;
        screen.ariaHidden = "true";
      }
    }
  };
  const screen = document.body;
  const nodes = new Map<number, Node>([[0, screen]]);
  const tags = new WeakMap<Node, number>();
  const counts = new WeakMap<Node, number>();

  /** The developer tools of a page get to know the app's navigators as in a browser. */
  let places: Extract<Output, { type: "where" }>["navigators"] = [];
  let introduced = 0;

  /** What covers the app: nothing can be pressed through it. */
  const addBar = (style: string) => {
    const bar = document.createElement("aside");
    bar.style.cssText = `position: fixed; left: 0; right: 0; z-index: 1; background: #8884; ${style}`;
    document.documentElement.append(bar);
    return bar;
  };
  addBar("top: 0; height: 24px");
  addBar("bottom: 0; height: 24px");
  const keyboard = addBar("bottom: 0; height: 0; background: #ccc");

  const findTag = (target: EventTarget | null) => {
    for (let node = target as Node | null; node; node = node.parentNode) {
      const tag = tags.get(node);
      if (tag !== undefined) {
        return tag;
      }
    }
    return 0;
  };

  const setText = (field: HTMLInputElement, text: string, changes: number) => {
    // What was typed in the meantime is newer.
    if (changes >= (counts.get(field) ?? 0) && field.value !== text) {
      field.value = text;
    }
  };

  const draw = ({ views, children }: Extract<Output, { type: "draw" }>["changes"]) => {
    for (const [tag, drawing] of Object.entries(views)) {
      const known = nodes.get(Number(tag));
      if (!drawing) {
        (known as ChildNode | undefined)?.remove();
        nodes.delete(Number(tag));
        continue;
      }
      const { element, attributes } = drawing;
      if (element === "") {
        const text = known ?? document.createTextNode("");
        text.textContent = attributes.text ?? "";
        nodes.set(Number(tag), text);
        continue;
      }
      const isNew = !known || known.nodeName.toLowerCase() !== element.toLowerCase();
      const isSvg =
        /^(svg|g|path|rect|circle|ellipse|line|defs|mask|clipPath|linearGradient|radialGradient)$/.test(
          element,
        );
      const view = (
        isNew ? (isSvg ? document.createElementNS(SVG, element) : document.createElement(element)) : known
      ) as HTMLElement;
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
      if ("data-text" in attributes) {
        setText(view as HTMLInputElement, attributes["data-text"] ?? "", Number(attributes["data-changes"]));
      }
      nodes.set(Number(tag), view);
      tags.set(view, Number(tag));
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
  };

  const ask = ({ question, title, text, buttons }: Extract<Output, { type: "ask" }>) => {
    const dialog = document.createElement("dialog");
    dialog.ariaLabel = title;
    const answer = (button: number | null) => {
      dialog.remove();
      send({ type: "answer", question, button });
    };
    const words = document.createElement("p");
    words.textContent = text;
    dialog.append(title, words);
    for (const [index, label] of buttons.entries()) {
      const button = document.createElement("button");
      button.textContent = label;
      button.onclick = () => answer(index);
      dialog.append(button);
    }
    dialog.oncancel = () => answer(null);
    document.documentElement.append(dialog);
    dialog.showModal();
  };

  const open = (url: string) => {
    // The phone would bring a link of the app back to it. Here a page does.
    const address = new URL(url);
    const target = address.searchParams.get("redirect_uri");
    if (target && !target.startsWith("http")) {
      address.searchParams.set("redirect_uri", `${location.origin}/?back=${encodeURIComponent(target)}`);
    }
    const page = window.open(address, "_blank", "popup,width=480,height=720");
    const timer = setInterval(() => {
      if (page?.closed) {
        clearInterval(timer);
        tellWindow();
      }
    }, 100);
  };

  const run = (output: Output) => {
    if (output.type === "draw") {
      draw(output.changes);
    } else if (output.type === "store") {
      if (output.value === null) {
        localStorage.removeItem(output.name);
      } else {
        localStorage.setItem(output.name, output.value);
      }
    } else if (output.type === "ask") {
      ask(output);
    } else if (output.type === "open") {
      open(output.url);
      send({ type: "window", isFocused: false, isVisible: false });
    } else if (output.type === "calm") {
      pending -= 1;
      screen.ariaHidden = pending > 0 ? "true" : null;
    } else if (output.type === "copy") {
      void navigator.clipboard.writeText(output.text);
    } else if (output.type === "keyboard") {
      keyboard.style.height = `${output.height}px`;
    } else if (output.type === "where") {
      places = output.navigators;
      document.title = (places.at(-1)?.options as { title?: string } | undefined)?.title ?? "Tovrin Wallet";
      for (let navigator = introduced; navigator < places.length; navigator += 1) {
        const go =
          (method: "navigate" | "resetRoot") =>
          (...args: unknown[]) =>
            send({ type: "navigate", navigator, method, args });
        surroundings.REACT_NAVIGATION_DEVTOOLS?.set({
          getRootState: () => places[navigator]?.state,
          getCurrentOptions: () => places[navigator]?.options,
          navigate: go("navigate"),
          resetRoot: go("resetRoot"),
        });
      }
      introduced = places.length;
    } else if (output.type === "error") {
      console.error(output.text);
    } else if (output.type === "command") {
      const view = nodes.get(output.tag) as HTMLInputElement | undefined;
      const [first, second] = output.args;
      if (output.name === "focus" || output.name === "blur") {
        view?.[output.name]();
      } else if (output.name === "scrollTo") {
        view?.scrollTo({ left: Number(first), top: Number(second) });
      } else if (output.name === "scrollToEnd") {
        view?.scrollTo({ top: view.scrollHeight });
      } else if (output.name === "setTextAndSelection" && view && typeof second === "string") {
        setText(view, second, Number(first));
      }
    }
  };

  const tellWindow = () =>
    send({
      type: "window",
      isFocused: document.hasFocus(),
      isVisible: document.visibilityState === "visible",
    });
  const touch = (phase: "Start" | "Move" | "End" | "Cancel") => (event: PointerEvent) => {
    if (phase === "Start") {
      touched = findTag(event.target);
    }
    if (touched !== 0) {
      send({ type: "touch", phase, tag: touched, x: event.clientX, y: event.clientY });
    }
    if (phase === "End" || phase === "Cancel") {
      touched = 0;
    }
  };
  let touched = 0;
  document.addEventListener("pointerdown", touch("Start"), true);
  document.addEventListener("pointermove", touch("Move"), true);
  document.addEventListener("pointerup", touch("End"), true);
  document.addEventListener("pointercancel", touch("Cancel"), true);
  addEventListener("input", ({ target }) => {
    const field = target as HTMLInputElement;
    const count = (counts.get(field) ?? 0) + 1;
    counts.set(field, count);
    send({ type: "write", tag: findTag(field), text: field.value, count });
  });
  for (const [event, type] of [
    ["focusin", "focus"],
    ["focusout", "blur"],
  ] as const) {
    addEventListener(event, ({ target }) => {
      const tag = findTag(target);
      if (tag !== 0) {
        send({ type, tag });
      }
    });
  }
  addEventListener("keydown", ({ key, target }) => {
    if (key === "Enter") {
      send({ type: "submit", tag: findTag(target) });
    } else if (key === "Escape") {
      send({ type: "back" });
    }
  });
  addEventListener(
    "scroll",
    ({ target }) => {
      const { scrollLeft, scrollTop } = target as HTMLElement;
      send({ type: "scroll", tag: findTag(target), x: scrollLeft, y: scrollTop });
    },
    true,
  );
  addEventListener("resize", () => send({ type: "resize", width: innerWidth, height: innerHeight }));
  addEventListener("link", (event) => send({ type: "link", link: String((event as CustomEvent).detail) }));
  addEventListener("focus", tellWindow);
  document.addEventListener("visibilitychange", tellWindow);
  // The phone's own way back is the browser's, too.
  history.pushState(null, "", location.href);
  addEventListener("popstate", () => {
    history.pushState(null, "", location.href);
    send({ type: "back" });
  });

  phone.onmessage = ({ data }) => run(JSON.parse(data));
  phone.onopen = () => {
    const { pathname, search } = location;
    const path = `${pathname.slice(1)}${search}`;
    send({
      type: "start",
      stored: { ...localStorage },
      link: path && `com.tovrinwallet://${path}`,
      origin: location.origin,
      width: innerWidth,
      height: innerHeight,
      fontScale: surroundings.fontScale ?? 1,
      theme: matchMedia("(prefers-color-scheme: dark)").matches ? "dark" : "light",
      language: navigator.language,
    });
  };
}
