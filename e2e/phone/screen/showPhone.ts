/*
 * Connects a web page to the phone through a WebSocket. Messages from the phone go through `run`,
 * which draws views as DOM nodes or uses browser features such as dialogs, storage and windows.
 * Events in the page go back through `send`. Both directions share `nodes` and `tags`, which
 * translate between the phone's tags and DOM nodes, and `pending`, which hides the screen from
 * accessibility queries until the phone has caught up. `start` creates the connection and must
 * have opened it before `send` has any effect.
 */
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
  // A page that the app has opened leads back to it: by a link, or because the app looks where it is.
  if (window.opener) {
    const target = new URLSearchParams(location.search).get("back");
    if (target) {
      window.opener.dispatchEvent(new CustomEvent("link", { detail: target + location.hash }));
      window.close();
    }
    // An opened page doesn't become a second phone, even if it comes from the same server.
    return;
  }
  const surroundings = globalThis as unknown as Surroundings;
  const SVG = "http://www.w3.org/2000/svg";
  // Set by `start`, and replaced when the app starts anew. The handlers read the variable each
  // time, so they use the current connection.
  let phone: WebSocket;
  let pending = 0;
  /** Nobody finds anything on the screen before the phone has reacted: what is there may be about to go. */
  const send = (input: Input) => {
    // Input is dropped, not queued, while there is no open connection.
    if (phone.readyState === WebSocket.OPEN) {
      phone.send(JSON.stringify(input));
      if (input.type !== "start") {
        pending += 1;
        screen.ariaHidden = "true";
      }
    }
  };
  // Stands for the phone's root, which has tag 0. `findTag` also returns 0 if it finds no view.
  const screen = document.body;
  const nodes = new Map<number, Node>([[0, screen]]);
  // The reverse of `nodes`, but without text nodes: `findTag` goes on to the element around them.
  // Being weak, it doesn't keep removed elements in memory.
  const tags = new WeakMap<Node, number>();
  // How many input events each field has had. The phone sends the number back with a text, so that
  // `setText` can recognise outdated ones.
  const counts = new WeakMap<Node, number>();

  /** The developer tools of a page get to know the app's navigators as in a browser. */
  let places: Extract<Output, { type: "where" }>["navigators"] = [];
  let introduced = 0;

  /** What covers the app: nothing can be pressed through it. */
  const addBar = (style: string) => {
    const bar = document.createElement("aside");
    bar.style.cssText = `position: fixed; left: 0; right: 0; z-index: 1; background: #8884; ${style}`;
    // Outside the body, the bars don't disturb the order of the views there, and stay unaffected
    // when the body is hidden.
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

  // Works in two passes. The first creates, updates and removes nodes, and the second puts
  // children in order, because a parent can precede its children in `views`.
  const draw = ({ views, children }: Extract<Output, { type: "draw" }>["changes"]) => {
    for (const [tag, drawing] of Object.entries(views)) {
      const known = nodes.get(Number(tag));
      if (!drawing) {
        pages.get(Number(tag))?.close();
        // Forgetting the page now keeps its `onClose`, which runs later, from reporting this as
        // the user going back.
        pages.delete(Number(tag));
        (known as ChildNode | undefined)?.remove();
        nodes.delete(Number(tag));
        continue;
      }
      const { element, attributes, content } = drawing;
      if (element === "") {
        const text = known ?? document.createTextNode("");
        text.textContent = attributes.text ?? "";
        nodes.set(Number(tag), text);
        continue;
      }
      // An element can't change its kind, so a field that becomes multiline, for example, needs a
      // new one.
      const isNew = !known || known.nodeName.toLowerCase() !== element.toLowerCase();
      // Browsers only draw these elements if they are created in the SVG namespace. An element
      // that is missing from this list would become an unknown HTML element.
      const isSvg =
        /^(svg|g|path|rect|circle|ellipse|line|defs|mask|clipPath|linearGradient|radialGradient)$/.test(
          element,
        );
      const view = (
        isNew ? (isSvg ? document.createElementNS(SVG, element) : document.createElement(element)) : known
      ) as HTMLElement;
      // Goes through a copy, because the list of attributes shrinks while they are removed.
      for (const { name } of [...view.attributes]) {
        if (!(name in attributes)) {
          view.removeAttribute(name);
        }
      }
      for (const [name, value] of Object.entries(attributes)) {
        // Setting an attribute can have effects even if the value is the same: an image would load
        // again.
        if (view.getAttribute(name) !== value) {
          view.setAttribute(name, value);
        }
      }
      if (content !== undefined) {
        view.innerHTML = content;
      }
      // Once a user has typed, attributes no longer determine what a field shows, so the text is
      // set as a property.
      if ("data-text" in attributes) {
        setText(view as HTMLInputElement, attributes["data-text"] ?? "", Number(attributes["data-changes"]));
      }
      nodes.set(Number(tag), view);
      tags.set(view, Number(tag));
      const { "data-url": url, "data-script": script = "" } = attributes;
      if (isNew && url) {
        pages.set(Number(tag), showWebPage(Number(tag), url, script));
      }
    }
    for (const [tag, order] of Object.entries(children)) {
      const parent = nodes.get(Number(tag));
      order.forEach((child, index) => {
        const node = nodes.get(child);
        // Nodes that are already in place aren't touched, because inserting them again would lose
        // focus and scroll positions. To get from a, b, c to c, a, b, moving c to the front is
        // enough.
        if (parent && node && parent.childNodes[index] !== node) {
          parent.insertBefore(node, parent.childNodes[index] ?? null);
        }
      });
    }
  };

  /** Lists that ask for it stay where they are when something grows or comes in above what is in sight. */
  const keepPlaces = (change: () => void) => {
    const places = [...document.querySelectorAll<HTMLElement>("[data-first-kept]")].map((list) => {
      const rows = [...(list.firstElementChild?.children ?? [])] as HTMLElement[];
      // The first row that reaches below the upper edge of the list serves as the anchor. If it
      // moves from 300 to 380 because 80 points were added above it, the list scrolls down by 80,
      // too.
      const row = rows
        .slice(Number(list.dataset.firstKept))
        .find(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > list.scrollTop);
      return { list, row, top: row?.offsetTop ?? 0 };
    });
    change();
    for (const { list, row, top } of places) {
      // The change may have removed the row itself, and then there is nothing to hold on to.
      if (row?.isConnected && row.offsetTop !== top) {
        list.scrollTop += row.offsetTop - top;
      }
    }
  };

  const ask = ({ question, title, text, buttons }: Extract<Output, { type: "ask" }>) => {
    const dialog = document.createElement("dialog");
    dialog.ariaLabel = title;
    // Answers with the index of the button, or with null if the dialog was cancelled.
    const answer = (button: number | null) => {
      dialog.remove();
      send({ type: "answer", question, answer: button });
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

  const choose = ({ question, accept }: Extract<Output, { type: "choose" }>) => {
    const input = document.createElement("input");
    Object.assign(input, { type: "file", accept });
    input.oncancel = () => send({ type: "answer", question, answer: null });
    input.onchange = () => {
      const [file] = input.files ?? [];
      const reader = new FileReader();
      reader.onload = () => {
        const { name = "", type = "", size = 0 } = file ?? {};
        // The result is a data URL such as `data:image/png;base64,AAAA`. The part after the comma
        // is the content in Base64.
        const content = String(reader.result).split(",")[1] ?? "";
        send({ type: "answer", question, answer: { name, mimeType: type, size, content } });
      };
      reader.readAsDataURL(file ?? new Blob());
    };
    input.click();
  };

  const save = ({ name, content }: Extract<Output, { type: "save" }>) => {
    const link = document.createElement("a");
    Object.assign(link, { download: name, href: `data:application/octet-stream;base64,${content}` });
    link.click();
  };

  /** The address by which an emulator finds this computer leads to the server of the flow. */
  const HOST = "10.0.2.2:8787";
  /** Opens a window of its own, and tells where it is, as far as browsers do, and when it is gone. */
  const openPage = (url: string, onClose: () => void, onChange = (_page: Window) => {}) => {
    // The address can also occur in encoded form within a parameter, for example as the target of
    // a redirect.
    const address = url
      .replace(HOST, location.host)
      .replaceAll(encodeURIComponent(HOST), encodeURIComponent(location.host));
    const page = window.open(address, "_blank", "popup,width=480,height=720");
    let document: Document | undefined;
    // Pages of other origins don't tell their opener about loading or closing, so the window is
    // checked ten times a second. If the browser has blocked the window, the first check counts as
    // closing.
    const timer = setInterval(() => {
      if (!page || page.closed) {
        clearInterval(timer);
        onClose();
        return;
      }
      try {
        // Each document is reported once, when it has loaded completely. Reading the document of
        // another origin throws, and the next check tries again.
        if (page.document !== document && page.document.readyState === "complete") {
          document = page.document;
          onChange(page);
        }
      } catch {
        // It shows somebody else's.
      }
    }, 100);
    // The timer notices this as well, so `onClose` also runs for windows closed from here.
    return { close: () => page?.close() };
  };

  /** By the views that show them: web pages within the app. */
  const pages = new Map<number, { close(): void }>();
  const showWebPage = (tag: number, url: string, script: string) =>
    openPage(
      url,
      () => pages.has(tag) && send({ type: "back" }),
      (page) => {
        const postMessage = (text: string) => send({ type: "post", tag, text });
        // Each loaded document starts with fresh globals, so this is repeated for each. It has to
        // precede the script, which may already post messages.
        Object.assign(page, { ReactNativeWebView: { postMessage } });
        (page as unknown as typeof globalThis).eval(script);
        // Undoes the replacement in `openPage`, so that the app sees the address it knows.
        send({ type: "visit", tag, text: page.location.href.replace(location.host, HOST) });
      },
    );

  const view = ({ question, mimeType, content }: Extract<Output, { type: "view" }>) => {
    // `atob` returns one character per byte, so the character codes are the bytes of the file.
    const bytes = Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0));
    const url = URL.createObjectURL(new Blob([bytes], { type: mimeType }));
    openPage(url, () => send({ type: "answer", question, answer: null }));
  };

  /** Messages for the phone come even when the app has ended: the first one starts it anew. */
  let messages: EventSource | undefined;
  const receive = (token: string) => {
    // A new token replaces the previous one. Without closing the old stream, messages could arrive
    // from both.
    messages?.close();
    messages = new EventSource(`/dev/v1/push_messages?token=${token}`);
    messages.onmessage = async ({ data }) => {
      if (phone.readyState === WebSocket.CLOSED) {
        // Waits until the connection is open and `start` has been sent, because `send` would drop
        // the message before that.
        await start(true);
      }
      send({ type: "message", data: JSON.parse(data) });
    };
  };

  const open = (url: string) => {
    // The phone would bring a link of the app back to it. Here a page does.
    const address = new URL(url);
    const target = address.searchParams.get("redirect_uri");
    if (target && !target.startsWith("http")) {
      address.searchParams.set("redirect_uri", `${location.origin}/?back=${encodeURIComponent(target)}`);
    }
    // When the window closes, the phone learns whether this page is in use again. `run` has
    // reported it as hidden on opening.
    openPage(address.href, tellWindow);
  };

  const run = (output: Output) => {
    if (output.type === "draw") {
      keepPlaces(() => draw(output.changes));
    } else if (output.type === "store") {
      if (output.value === null) {
        localStorage.removeItem(output.name);
      } else {
        localStorage.setItem(output.name, output.value);
      }
    } else if (output.type === "ask") {
      ask(output);
    } else if (output.type === "choose") {
      choose(output);
    } else if (output.type === "save") {
      save(output);
    } else if (output.type === "view") {
      view(output);
    } else if (output.type === "register") {
      receive(output.token);
    } else if (output.type === "open") {
      open(output.url);
      send({ type: "window", isFocused: false, isVisible: false });
    } else if (output.type === "calm") {
      // Each `calm` settles one input. After two touches, the first leaves `pending` at 1 and the
      // screen hidden, and the second shows it again.
      pending -= 1;
      screen.ariaHidden = pending > 0 ? "true" : null;
    } else if (output.type === "copy") {
      void navigator.clipboard.writeText(output.text);
    } else if (output.type === "keyboard") {
      keyboard.style.height = `${output.height}px`;
    } else if (output.type === "where") {
      places = output.navigators;
      document.title = (places.at(-1)?.options as { title?: string } | undefined)?.title ?? "Tovrin Wallet";
      // Introduces only navigators that are new since the last message. The functions look into
      // `places` when they are called, so they return the latest state of those introduced
      // earlier, too.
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
      // The view may already be gone when a command arrives, and then nothing happens.
      const view = nodes.get(output.tag) as HTMLInputElement | undefined;
      const [first, second] = output.args;
      if (output.name === "focus" || output.name === "blur") {
        view?.[output.name]();
      } else if (output.name === "scrollTo") {
        view?.scrollTo({ left: Number(first), top: Number(second) });
      } else if (output.name === "scrollToEnd") {
        view?.scrollTo({ top: view.scrollHeight });
      } else if (output.name === "setTextAndSelection" && view && typeof second === "string") {
        // The first argument is the number of changes that the phone knew of, so this text is
        // subject to the same check as a drawn one.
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
      // The view under the finger at the start gets the whole gesture, even if the finger leaves
      // it. Movements without a press, and presses outside of all views, have tag 0 and aren't
      // sent.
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
    // Counts before sending, so that the phone's answer carries the number that `setText` expects.
    const count = (counts.get(field) ?? 0) + 1;
    counts.set(field, count);
    send({ type: "write", tag: findTag(field), text: field.value, count });
  });
  // Unlike `focus` and `blur`, these events bubble up to the window.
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
  // Scroll events of elements don't bubble, so the window has to catch them in the capture phase.
  addEventListener(
    "scroll",
    ({ target }) => {
      const { scrollLeft, scrollTop } = target as HTMLElement;
      send({ type: "scroll", tag: findTag(target), x: scrollLeft, y: scrollTop });
    },
    true,
  );
  /** Points that a finger draws a list down to have it refreshed. */
  const PULL = 128;
  // Infinity means that no pull is possible, because no finger position minus infinity exceeds
  // `PULL`.
  let pulledFrom = Number.POSITIVE_INFINITY;
  addEventListener("touchstart", ({ target, touches }) => {
    const list = (target as HTMLElement).closest("[data-is-pulled] > *");
    // Only a list at its very top can be pulled. From 100 to 240 is 140 points and refreshes it,
    // while from 100 to 228 is exactly 128 and doesn't.
    pulledFrom = list?.scrollTop === 0 ? (touches[0]?.clientY ?? 0) : Number.POSITIVE_INFINITY;
  });
  addEventListener("touchend", ({ target, changedTouches }) => {
    if ((changedTouches[0]?.clientY ?? 0) - pulledFrom > PULL) {
      send({ type: "pull", tag: findTag((target as HTMLElement).closest("[data-is-pulled]")) });
    }
  });
  addEventListener("resize", () => send({ type: "resize", width: innerWidth, height: innerHeight }));
  addEventListener("link", (event) => send({ type: "link", link: String((event as CustomEvent).detail) }));
  addEventListener("notificationPress", () => send({ type: "pressNotification" }));
  // Ends the app by closing its connection. Input is dropped from then on, until a push message
  // calls `start` again.
  addEventListener("end", () => phone.close());
  addEventListener("focus", tellWindow);
  document.addEventListener("visibilitychange", tellWindow);
  // The phone's own way back is the browser's, too.
  history.pushState(null, "", location.href);
  addEventListener("popstate", () => {
    // Going back has used up the extra history entry. Without a new one, the next step back would
    // leave the page.
    history.pushState(null, "", location.href);
    send({ type: "back" });
  });

  const start = async (isHidden: boolean) => {
    phone = new WebSocket(`ws://127.0.0.1:${port}`);
    phone.onmessage = ({ data }) => run(JSON.parse(data));
    // `send` ignores everything until the connection is open.
    await new Promise((resolve) => phone.addEventListener("open", resolve));
    const { pathname, search } = location;
    // The address of the page doubles as a link into the app: `/send?to=1` becomes `send?to=1`
    // behind the app's scheme. At the root without parameters, the path is empty, and so is the
    // link.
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
      canNotify: Notification.permission === "granted",
      isHidden,
    });
  };
  // Sets `phone` before its first `await`, and so before any of the listeners above can run and
  // use it.
  void start(false);
}
