import type { Engine } from "./engine/engine";
import type { Input, Output } from "./messages";

export type Start = Extract<Input, { type: "start" }>;

/** Pixels in a point. */
const DENSITY = 3;

/** What native modules need of the phone that they are in. */
export class Phone {
  private readonly questions = new Map<number, (button: number | null) => void>();
  /** By name: the parts of the app that the native side calls. */
  private readonly callable = new Map<string, () => Record<string, (...args: unknown[]) => unknown>>();

  constructor(
    readonly engine: Engine,
    readonly start: Start,
    readonly show: (output: Output) => void,
  ) {
    engine.RN$registerCallableModule = (
      name: string,
      load: () => Record<string, (...args: unknown[]) => unknown>,
    ) => {
      this.callable.set(name, load);
    };
  }

  /** Calls a part of the app. */
  call(module: string, method: string, ...args: unknown[]): void {
    this.callable
      .get(module)?.()
      [method]?.(...args.map((value) => this.hand(value)));
  }

  /** Tells the app of something that happened to the phone. */
  emit(event: string, value?: unknown): void {
    this.call("RCTDeviceEventEmitter", "emit", event, value);
  }

  /** As the app is told of the window, in pixels. */
  getDimensions({ width, height }: { width: number; height: number }): object {
    const pixels = {
      width: width * DENSITY,
      height: height * DENSITY,
      scale: DENSITY,
      fontScale: this.start.fontScale,
      densityDpi: 160 * DENSITY,
    };
    return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
  }

  /** Makes a value of the native side one of the engine, as if it had crossed the border between the two. */
  hand(value: unknown): unknown {
    const { engine } = this;
    // What the engine has made itself goes back as it is.
    if (!(value instanceof Object) || typeof value === "function") {
      return value;
    }
    if (value instanceof Promise) {
      return new engine.Promise((resolve, reject) => {
        value.then(
          (result) => resolve(this.hand(result)),
          (error) =>
            reject(
              Object.assign(new (engine.Error as ErrorConstructor)(error.message), { code: error.code }),
            ),
        );
      });
    }
    return value instanceof Uint8Array
      ? engine.Uint8Array.from(value)
      : engine.JSON.parse(JSON.stringify(value));
  }

  read(name: string): string | null {
    return this.start.stored[name] ?? null;
  }

  store(name: string, value: string | null): void {
    if (value === null) {
      delete this.start.stored[name];
    } else {
      this.start.stored[name] = value;
    }
    this.show({ type: "store", name, value });
  }

  /** Shows a window of the system, which takes the focus from the app. Gives the number of the pressed button. */
  async ask(title: string, text: string, buttons: string[]): Promise<number | null> {
    const question = this.questions.size + 1;
    this.emit("appStateFocusChange", false);
    this.show({ type: "ask", question, title, text, buttons });
    const button = await new Promise<number | null>((resolve) => this.questions.set(question, resolve));
    this.emit("appStateFocusChange", true);
    return button;
  }

  answer(question: number, button: number | null): void {
    this.questions.get(question)?.(button);
  }

  /** The address by which an emulator finds this computer leads to the server of the flow. */
  toAddress(url: string): string {
    return url.replace(
      /^(http|ws)(:\/\/)10\.0\.2\.2:8787/,
      (_, scheme, rest) => scheme + rest + new URL(this.start.origin).host,
    );
  }
}
