import type { Engine } from "./engine/javaScriptEngine";
import type { Output, Start } from "./messages";
import { DENSITY, EMULATOR_HOST } from "./phoneProperties";

/**
 * The prefix of all keys in the encrypted storage. The app uses the same prefix in a browser, so flows can use the same
 * keys there.
 */
export const SECRET = "secret.";

/** The state and functions of the phone that its native modules use. */
export class Phone {
  isInForeground: boolean;
  /** Whether the app's window has the focus. Only then can the app read the clipboard. */
  hasFocus: boolean;
  private readonly questions = new Map<number, (answer: unknown) => void>();
  private questionCount = 0;
  private taskCount = 0;
  /** The tasks that the app is running without a screen. */
  private readonly tasks = new Set<number>();
  /** The app's JavaScript modules that native code can call, by name. */
  private readonly callable = new Map<string, () => Record<string, (...args: unknown[]) => unknown>>();

  constructor(
    readonly engine: Engine,
    readonly start: Start,
    readonly show: (output: Output) => void,
    private readonly runTimers: (areRunning: boolean) => void,
  ) {
    this.isInForeground = !start.isHidden;
    this.hasFocus = this.isInForeground;
    this.checkTimers();
    engine.RN$registerCallableModule = (
      name: string,
      load: () => Record<string, (...args: unknown[]) => unknown>,
    ) => {
      this.callable.set(name, load);
    };
  }

  /** Calls a JavaScript module of the app. */
  call(module: string, method: string, ...args: unknown[]): void {
    this.callable
      .get(module)?.()
      [method]?.(...args.map((value) => this.toEngineValue(value)));
  }

  /** Sends a device event to the app. */
  emit(event: string, value?: unknown): void {
    this.call("RCTDeviceEventEmitter", "emit", event, value);
  }

  /** Returns the size of the window in pixels, in the form that React Native expects. */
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

  /** Starts a task that the app runs without a screen. */
  startTask(name: string, data: unknown): void {
    this.taskCount += 1;
    this.tasks.add(this.taskCount);
    this.checkTimers();
    this.call("AppRegistry", "startHeadlessTask", this.taskCount, name, data);
  }

  endTask(task: number): void {
    this.tasks.delete(task);
    this.checkTimers();
  }

  /**
   * Sends the app to the foreground or the background. An app in the foreground can still lose the focus, for example
   * to a system dialog.
   */
  setInForeground(isInForeground: boolean, isFocused = isInForeground): void {
    if (isInForeground !== this.isInForeground) {
      this.isInForeground = isInForeground;
      this.emit("appStateDidChange", { app_state: isInForeground ? "active" : "background" });
      this.checkTimers();
    }
    this.hasFocus = isFocused;
    this.emit("appStateFocusChange", isFocused);
  }

  /** Converts a native value to a value of the app's JavaScript engine, as if native code had returned it. */
  toEngineValue(value: unknown): unknown {
    const { engine } = this;
    // Primitive values, functions, and objects that the engine has created itself stay as they are.
    if (!(value instanceof Object) || typeof value === "function") {
      return value;
    }
    if (value instanceof Promise) {
      return new engine.Promise((resolve, reject) => {
        value.then(
          (result) => resolve(this.toEngineValue(result)),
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

  log(text: string): void {
    if (process.env.PHONE_LOG) {
      console.log(text);
    }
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

  /**
   * Shows a system dialog over the app, which loses the focus. Returns the index of the pressed button, or `null` if
   * the user closes the dialog.
   */
  async ask(title: string, text: string, buttons: string[]): Promise<number | null> {
    this.setInForeground(true, false);
    const button = await this.wait<number>((question) => ({ type: "ask", question, title, text, buttons }));
    this.setInForeground(true);
    return button;
  }

  /**
   * Opens another app and waits until the user comes back. Returns the other app's result, or `null` if it has none.
   */
  async leave<Answer>(show: (question: number) => Output): Promise<Answer | null> {
    this.setInForeground(false);
    const answer = await this.wait<Answer>(show);
    this.setInForeground(true);
    return answer;
  }

  /** Simulates opening a system screen or another app. Only shows a text, and a button that returns to the app. */
  async visit(title: string, text = ""): Promise<void> {
    await this.leave((question) => ({ type: "ask", question, title, text, buttons: ["Close"] }));
  }

  /** Returns the text that the user has copied, in this app or another one. */
  async paste(): Promise<string> {
    return (await this.wait<string>((question) => ({ type: "paste", question }))) ?? "";
  }

  answer(question: number, answer: unknown): void {
    this.questions.get(question)?.(answer);
    this.questions.delete(question);
  }

  /** Timers only run while the app is in the foreground or has a task to do. */
  private checkTimers(): void {
    this.runTimers(this.isInForeground || this.tasks.size > 0);
  }

  private wait<Answer>(show: (question: number) => Output): Promise<Answer | null> {
    this.questionCount += 1;
    const question = this.questionCount;
    this.show(show(question));
    return new Promise((resolve) => {
      this.questions.set(question, (answer) => resolve(answer as Answer | null));
    });
  }

  toAddress(url: string): string {
    return url.replace(EMULATOR_HOST, new URL(this.start.origin).host);
  }
}
