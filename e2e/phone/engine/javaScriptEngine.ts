import { readFileSync } from "node:fs";
import { join } from "node:path";
import { performance } from "node:perf_hooks";
import { type Context, createContext, Script } from "node:vm";

/** The global object of a JavaScript engine. */
export interface Engine {
  [name: string]: unknown;
  Array: ArrayConstructor;
  JSON: JSON;
  Map: MapConstructor;
  Object: ObjectConstructor;
  Promise: PromiseConstructor;
  Set: SetConstructor;
  Uint8Array: Uint8ArrayConstructor;
}

/**
 * The globals of the phone's JavaScript engine, each with the names of its members. A dot marks a static member.
 * `createJavaScriptEngine` removes all other globals and members, because they would work here but fail on a phone.
 */
const FEATURES = new Map(
  readFileSync(join(import.meta.dirname, "hermes.txt"), "utf8")
    .split("\n")
    .map((line) => line.split(":"))
    .map(([name = "", members = ""]) => [name, new Set(members.split(" ").filter(Boolean))]),
);
/** Members that `removeAllBut` always keeps. Without `stackTraceLimit`, errors would have no stack. */
const STANDARD_MEMBERS = new Set(["length", "name", "prototype", "constructor", "stackTraceLimit"]);

function removeAllBut(target: unknown, isKept: (name: string) => boolean): void {
  if ((typeof target === "object" && target !== null) || typeof target === "function") {
    for (const name of Object.getOwnPropertyNames(target)) {
      if (!STANDARD_MEMBERS.has(name) && !isKept(name)) {
        Reflect.deleteProperty(target, name);
      }
    }
  }
}

const contexts = new WeakMap<Engine, Context>();

export function runScript(engine: Engine, code: string, filename: string): unknown {
  return new Script(code, { filename }).runInContext(contexts.get(engine) ?? createContext());
}

/** Creates a JavaScript engine without the built-in functions that the phone's engine lacks. */
export function createJavaScriptEngine(): Engine {
  const context = createContext();
  const engine = new Script("globalThis").runInContext(context) as Engine;
  contexts.set(engine, context);
  removeAllBut(engine, (name) => FEATURES.has(name));
  for (const [name, members] of FEATURES) {
    const value = members.size > 0 ? engine[name] : undefined;
    removeAllBut(value, (member) => members.has(`.${member}`));
    removeAllBut((value as { prototype?: unknown } | undefined)?.prototype, (member) => members.has(member));
  }
  engine.TextEncoder = class {
    readonly encoding = "utf-8";
    encode(text = "") {
      return engine.Uint8Array.from(Buffer.from(text));
    }
  };
  engine.atob = atob;
  engine.btoa = btoa;
  return engine;
}

/**
 * Adds timers and similar functions that React Native provides natively. Returns a function that pauses and resumes the
 * timers. As on a phone, timers that become due while they are paused fire afterwards.
 */
export function addTimers(engine: Engine): (areRunning: boolean) => void {
  let isStill = false;
  const late = new Map<number, () => void>();
  const start =
    (set: typeof setTimeout) =>
    (run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
      const timer = Number(
        set(() => {
          if (isStill) {
            late.set(timer, () => run(...args));
          } else {
            run(...args);
          }
        }, delay),
      );
      return timer;
    };
  const stop = (timer: unknown) => {
    clearTimeout(Number(timer));
    late.delete(Number(timer));
  };
  const startTimer = start(setTimeout);
  const startFrame = (run: (time: number) => void) => startTimer(() => run(performance.now()), FRAME);
  Object.assign(engine, {
    setTimeout: startTimer,
    setInterval: start(setInterval as unknown as typeof setTimeout),
    setImmediate: (run: (...args: unknown[]) => void, ...args: unknown[]) =>
      Number(setTimeout(run, 0, ...args)),
    requestAnimationFrame: startFrame,
    clearTimeout: stop,
    clearInterval: stop,
    clearImmediate: stop,
    cancelAnimationFrame: stop,
    queueMicrotask: (run: () => void) => queueMicrotask(run),
    nativePerformanceNow: () => performance.now(),
  });
  return (areRunning) => {
    isStill = !areRunning;
    for (const timer of areRunning ? late.keys() : []) {
      setTimeout(() => {
        const run = late.get(timer);
        late.delete(timer);
        run?.();
      }, FRAME);
    }
  };
}

/** The duration of a frame in milliseconds. */
export const FRAME = 16;
