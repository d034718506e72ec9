import type { Input, Output, Start } from "../messages";

let socket: WebSocket;
let pending = 0;

/**
 * Sends an input event to the simulated phone. Sets `aria-hidden` on the page until the phone has handled the event, so
 * that flows don't press a control that is about to disappear.
 */
export function send(input: Input): void {
  if (socket.readyState === WebSocket.OPEN) {
    socket.send(JSON.stringify(input));
    if (input.type !== "start") {
      setPending(pending + 1);
    }
  }
}

export const markInputHandled = () => setPending(pending - 1);

function setPending(count: number): void {
  pending = count;
  document.body.ariaHidden = pending > 0 ? "true" : null;
}

/** Starts the app. With `isHidden`, it stays in the background and only handles push messages. */
export async function startApp(run: (output: Output) => void, { isHidden }: { isHidden: boolean }) {
  socket = new WebSocket(`ws://127.0.0.1:${document.body.dataset.port}`);
  socket.onmessage = ({ data }) => run(JSON.parse(data));
  await new Promise((resolve) => socket.addEventListener("open", resolve));
  const path = `${location.pathname.slice(1)}${location.search}`;
  const start: Start = {
    type: "start",
    stored: { ...localStorage },
    link: path && `com.tovrinwallet://${path}`,
    origin: location.origin,
    width: innerWidth,
    height: innerHeight,
    fontScale: (globalThis as { fontScale?: number }).fontScale ?? 1,
    theme: matchMedia("(prefers-color-scheme: dark)").matches ? "dark" : "light",
    language: navigator.language,
    canNotify: Notification.permission === "granted",
    isHidden,
  };
  send(start);
}

export const isAppClosed = () => socket.readyState > WebSocket.OPEN;
export const closeApp = () => socket.close();
