import { useEffect, useRef } from "react";

type Pad = { onDigit: (digit: number) => void; onDelete: () => void };

/**
 * The PIN pads that are mounted. One may cover another, for example while the sign-in covers the app. Only the last one
 * reacts to the keyboard.
 */
const pads: Pad[] = [];

/** Makes the digits and the backspace key of a keyboard work like the keys of a PIN pad. */
export function useGlobalWebNumberInput(onDigit: (digit: number) => void, onDelete: () => void): void {
  const latest = useRef({ onDigit, onDelete });
  latest.current = { onDigit, onDelete };
  useEffect(() => {
    const pad: Pad = {
      onDigit: (digit) => latest.current.onDigit(digit),
      onDelete: () => latest.current.onDelete(),
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (
        pad !== pads.at(-1) ||
        event.ctrlKey ||
        event.metaKey ||
        event.altKey ||
        isTextField(event.target)
      ) {
        return;
      }
      if (/^\d$/.test(event.key) && !event.repeat) {
        pad.onDigit(Number(event.key));
      } else if (event.key === "Backspace") {
        pad.onDelete();
      }
    };
    pads.push(pad);
    window.addEventListener("keydown", onKeyDown);
    return () => {
      pads.splice(pads.indexOf(pad), 1);
      window.removeEventListener("keydown", onKeyDown);
    };
  }, []);
}

function isTextField(target: EventTarget | null): boolean {
  return target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
}
