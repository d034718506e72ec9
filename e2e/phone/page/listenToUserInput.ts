import { send } from "./appConnection";
import { findViewTag, incrementEditCount } from "./draw";

/** How far the user has to pull down a list to refresh it, in points. */
const PULL = 128;

/** Sends the user's touches, typing and other input on this page to the simulated phone. */
export function listenToUserInput(): void {
  let touched = 0;
  /** The pointer ID of each finger. As on Android, a new finger gets the lowest free number. */
  const fingers: (number | undefined)[] = [];
  const touch = (phase: "Start" | "Move" | "End" | "Cancel") => (event: PointerEvent) => {
    const { pointerId, clientX: x, clientY: y } = event;
    if (phase === "Start") {
      const isAlone = fingers.every((other) => other === undefined);
      // React Native reports all touches to the view that the first finger has touched.
      touched = isAlone ? findViewTag(event.target) : touched;
      fingers[[...fingers, undefined].indexOf(undefined)] = pointerId;
    }
    const finger = fingers.indexOf(pointerId);
    if (touched !== 0 && finger >= 0) {
      send({
        type: "touch",
        phase,
        finger,
        tag: touched,
        below: document.elementsFromPoint(x, y).map(findViewTag),
        x,
        y,
      });
    }
    if (phase === "End" || phase === "Cancel") {
      fingers[finger] = undefined;
    }
  };
  document.addEventListener("pointerdown", touch("Start"), true);
  document.addEventListener("pointermove", touch("Move"), true);
  document.addEventListener("pointerup", touch("End"), true);
  document.addEventListener("pointercancel", touch("Cancel"), true);

  const scroll = ({ target }: Event) => {
    const { scrollLeft, scrollTop } = target as HTMLElement;
    send({ type: "scroll", tag: findViewTag(target), x: scrollLeft, y: scrollTop });
  };
  addEventListener("scroll", scroll, true);

  let pulledFrom = Number.POSITIVE_INFINITY;
  addEventListener("touchstart", ({ target, touches }) => {
    const list = (target as HTMLElement).closest("[data-is-pulled] > *");
    pulledFrom = list?.scrollTop === 0 ? (touches[0]?.clientY ?? 0) : Number.POSITIVE_INFINITY;
  });
  addEventListener("touchend", ({ target, changedTouches }) => {
    if ((changedTouches[0]?.clientY ?? 0) - pulledFrom > PULL) {
      send({ type: "pull", tag: findViewTag((target as HTMLElement).closest("[data-is-pulled]")) });
    }
  });

  addEventListener("input", ({ target }) => {
    const field = target as HTMLInputElement;
    // Phone keyboards start a sentence with a capital letter.
    if (field.autocapitalize === "sentences" && field.dataset.text === "") {
      field.value = field.value.replace(/^./, (letter) => letter.toUpperCase());
    }
    send({ type: "write", tag: findViewTag(field), text: field.value, count: incrementEditCount(field) });
  });
  for (const [event, type] of [
    ["focusin", "focus"],
    ["focusout", "blur"],
  ] as const) {
    addEventListener(event, ({ target }) => {
      const tag = findViewTag(target);
      if (tag !== 0) {
        send({ type, tag });
      }
    });
  }
  addEventListener("keydown", ({ key, target }) => {
    if (key === "Enter") {
      send({ type: "submit", tag: findViewTag(target) });
    } else if (key === "Escape") {
      goBack();
    }
  });
  // Use the browser's back button as the phone's back button. This needs a history entry, because the button would
  // otherwise leave the page.
  history.pushState(null, "", location.href);
  addEventListener("popstate", () => {
    history.pushState(null, "", location.href);
    goBack();
  });
}

/** Sends a press of the back button to the app, unless a system dialog is open and handles it. */
function goBack(): void {
  const question = document.querySelector("dialog");
  if (question) {
    question.dispatchEvent(new Event("cancel"));
  } else {
    send({ type: "back" });
  }
}
