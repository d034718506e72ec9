import type { OutputOf } from "../messages";
import { send } from "./appConnection";

interface DeveloperTools {
  REACT_NAVIGATION_DEVTOOLS?: { set(navigator: object): void };
}
type Places = OutputOf<"where">["navigators"];

let places: Places = [];
let introduced = 0;

/**
 * Shares the app's navigators with the developer tools of the browser page, as the app itself does when it runs in a
 * browser.
 */
export function exposeNavigatorsToDevTools({ navigators }: { navigators: Places }): void {
  places = navigators;
  document.title = (places.at(-1)?.options as { title?: string } | undefined)?.title ?? "Tovrin Wallet";
  for (let navigator = introduced; navigator < places.length; navigator += 1) {
    const go =
      (method: "navigate" | "resetRoot") =>
      (...args: unknown[]) =>
        send({ type: "navigate", navigator, method, args });
    (globalThis as unknown as DeveloperTools).REACT_NAVIGATION_DEVTOOLS?.set({
      getRootState: () => places[navigator]?.state,
      getCurrentOptions: () => places[navigator]?.options,
      navigate: go("navigate"),
      resetRoot: go("resetRoot"),
    });
  }
  introduced = places.length;
}
