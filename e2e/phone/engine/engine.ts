import { readFileSync } from "node:fs";
import { join } from "node:path";
import { performance } from "node:perf_hooks";
import { type Context, createContext, Script } from "node:vm";

/** The names that code finds in an engine. */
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

/** What the phone's engine has, each member of a class itself with a dot. Everything else would pass here and fail there. */
const FEATURES = new Map(
  readFileSync(join(import.meta.dirname, "hermes.txt"), "utf8")
    .split("\n")
    .map((line) => line.split(":"))
    .map(([name = "", members = ""]) => [name, new Set(members.split(" ").filter(Boolean))]),
);
/** Without the last one this engine tells no stack. */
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

/** An engine with the features of the phone's alone. */
export function createEngine(): Engine {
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
 * What React Native adds to it before the app's first line. Gives what stops the timers and lets them go on: as on a phone
 * none comes while they stand still, and then all that are due come at once.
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

/** Milliseconds. */
export const FRAME = 16;
