import type { Engine } from "./engine/engine";
import type { Output, Start } from "./messages";
import { DENSITY, EMULATOR_HOST } from "./traits";

/** Begins the names of what a phone keeps encrypted. Flows put it there as for a browser. */
export const SECRET = "secret.";

/** What native modules need of the phone that they are in. */
export class Phone {
  /** Whether the app is what the user sees. */
  isInForeground: boolean;
  /** Whether it could be written in. Only then may it know what the user has copied. */
  hasFocus: boolean;
  private readonly questions = new Map<number, (answer: unknown) => void>();
  private questionCount = 0;
  private taskCount = 0;
  /** What the app does without a screen. */
  private readonly tasks = new Set<number>();
  /** By name: the parts of the app that the native side calls. */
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

  /** Has the app do something that needs no screen. */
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

  /** Puts the app in front, or something else. Its window can lose the focus without going away. */
  setInForeground(isInForeground: boolean, isFocused = isInForeground): void {
    if (isInForeground !== this.isInForeground) {
      this.isInForeground = isInForeground;
      this.emit("appStateDidChange", { app_state: isInForeground ? "active" : "background" });
      this.checkTimers();
    }
    this.hasFocus = isFocused;
    this.emit("appStateFocusChange", isFocused);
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

  /** Shows a window over the app, which takes the focus from it. Gives the number of the pressed button. */
  async ask(title: string, text: string, buttons: string[]): Promise<number | null> {
    this.setInForeground(true, false);
    const button = await this.wait<number>((question) => ({ type: "ask", question, title, text, buttons }));
    this.setInForeground(true);
    return button;
  }

  /** Shows another app in place of this one, and gives what the user brings back from there. */
  async leave<Answer>(show: (question: number) => Output): Promise<Answer | null> {
    this.setInForeground(false);
    const answer = await this.wait<Answer>(show);
    this.setInForeground(true);
    return answer;
  }

  /** Shows a screen of the system's, or of an app that is none of our business. */
  async visit(title: string, text = ""): Promise<void> {
    await this.leave((question) => ({ type: "ask", question, title, text, buttons: ["Close"] }));
  }

  /** What the user has copied, here or in another app. */
  async paste(): Promise<string> {
    return (await this.wait<string>((question) => ({ type: "paste", question }))) ?? "";
  }

  answer(question: number, answer: unknown): void {
    this.questions.get(question)?.(answer);
    this.questions.delete(question);
  }

  /** They stand still unless somebody sees the app or it has something to do. */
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
