import type { InputOf, Output } from "./messages";
import type { Phone } from "./Phone";

interface Navigator {
  getRootState(): unknown;
  getCurrentOptions(): { title?: string } | undefined;
  navigate(...args: unknown[]): void;
  resetRoot(...args: unknown[]): void;
}

/**
 * Passes the app's navigators on to the browser page that shows the phone's screen. The app only shares its navigators
 * with developer tools, so this class pretends to be such a tool.
 */
export class ReactNavigationBridge {
  private readonly navigators = new Set<Navigator>();
  private latest = "";

  constructor(
    private readonly phone: Phone,
    private readonly show: (output: Output) => void,
  ) {
    Object.defineProperty(phone.engine, "REACT_NAVIGATION_DEVTOOLS", {
      get: () => ({ set: (navigator: Navigator) => this.navigators.add(navigator) }),
      set() {},
    });
  }

  move({ navigator, method, args }: InputOf<"navigate">): void {
    [...this.navigators][navigator]?.[method](...(this.phone.toEngineValue(args) as unknown[]));
  }

  /** Sends the state of the app's navigators to the browser page if it has changed. */
  sendState(): void {
    const navigators = [...this.navigators].map((navigator) => ({
      state: navigator.getRootState(),
      options: { title: navigator.getCurrentOptions()?.title },
    }));
    const text = JSON.stringify(navigators);
    if (text !== this.latest) {
      this.latest = text;
      this.show({ type: "where", navigators: JSON.parse(text) });
    }
  }
}
