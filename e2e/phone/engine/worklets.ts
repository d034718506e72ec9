/*
 * Runs worklets in a second JavaScript engine and carries values between it and the app's engine.
 * A value crosses as a reference object: packing registers a function for that object in a
 * `WeakMap`, and unpacking calls the function with the receiving engine, which builds the value
 * from that engine's own constructors. Each engine gets a proxy with the same functions, bound to
 * it as `host`. Scheduled work waits for `setImmediate`, whereas `runOnUISync` runs at once.
 */
import { performance } from "node:perf_hooks";
import { createJavaScriptEngine, type Engine, FRAME, runScript } from "./javaScriptEngine";

/**
 * Recreates a packed value in the given engine. Packed values can be passed between the phone's two JavaScript engines.
 */
type Unpack = (engine: Engine) => unknown;
type Callable = (...args: unknown[]) => unknown;

const UI_RUNTIME = 2;
/** Maps each packed value to the function that recreates the original value in an engine. */
const packed = new WeakMap<object, Unpack>();
/**
 * Several references can share one state object, so a value set through one of them is visible
 * through the others.
 */
const synchronized = new WeakMap<object, { value: unknown }>();

/**
 * The target is the key for unpacking. Passing an existing object makes that object itself a
 * reference, instead of creating a new one.
 */
function pack(unpack: Unpack, target: object = { __serializableRef: true }): object {
  packed.set(target, unpack);
  return target;
}

/**
 * Anything that was never packed gives `undefined`, not itself. Even a number inside an object
 * must therefore be packed first.
 */
export function unpackWorkletValue(value: unknown, engine: Engine): unknown {
  return value === undefined ? undefined : packed.get(value as object)?.(engine);
}

/** Creates the value only once in each engine, so that the engine always receives the same object. */
function retain(make: Unpack): Unpack {
  const made = new Map<Engine, unknown>();
  return (engine) => {
    // Checks `has` rather than the value, so that a result of `undefined` is also made only once.
    if (!made.has(engine)) {
      made.set(engine, make(engine));
    }
    return made.get(engine);
  };
}

const call = (engine: Engine, name: string, ...args: unknown[]) => (engine[name] as Callable)(...args);
const packValue = (value: unknown) => pack(() => value);

function packObject(value: object, isRetained = false): object {
  // The members must already be packed. Unless the object is retained, each unpacking creates a
  // new copy.
  const make: Unpack = (engine) =>
    engine.Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, unpackWorkletValue(member, engine)]),
    );
  return pack(isRetained ? retain(make) : make);
}

function packArray(values: unknown[], isRetained = false): object {
  const make: Unpack = (engine) => engine.Array.from(values, (value) => unpackWorkletValue(value, engine));
  return pack(isRetained ? retain(make) : make);
}

/**
 * Packs a worklet or a handle. A handle is an object whose function `__init` creates the actual value. React Native
 * Worklets unpacks both kinds itself.
 */
const packAs = (kind: "Worklet" | "Handle") => (value: object) => {
  const content = packObject(value);
  // The content itself needs no `retain`, because this outer one unpacks it only once for each
  // engine.
  return pack(retain((engine) => call(engine, "__valueUnpacker", unpackWorkletValue(content, engine), kind)));
};
const packWorklet = packAs("Worklet");
const packInitializer = packAs("Handle");

/**
 * Needs an object or a function, because `in` throws on primitive values. The two marker
 * properties are checked first, since `packObject` would accept such values too.
 */
function packAny(value: object): object {
  return "__workletHash" in value
    ? packWorklet(value)
    : "__init" in value
      ? packInitializer(value)
      : Array.isArray(value)
        ? packArray(value)
        : packObject(value);
}

function packSynchronized(state: { value: unknown }): object {
  // Unpacking hands over a new reference to the same state instead of a copy, so both engines keep
  // reading and writing one value.
  const reference = pack((engine) => call(engine, "__synchronizableUnpacker", packSynchronized(state)));
  synchronized.set(reference, state);
  return reference;
}

/**
 * Creates the phone's second JavaScript engine, which runs animations and gestures. Sets it up in the same way as React
 * Native Worklets.
 */
export function createWorkletEngine(app: Engine) {
  const ui = createJavaScriptEngine();
  const runInUi = (worklet: unknown) => (unpackWorkletValue(worklet, ui) as Callable)();
  const later = (run: () => void) => void setImmediate(run);

  const createProxy = (host: Engine) => ({
    loadUnpackers(...sources: string[]) {
      // The sources come in groups of three, of which only the first is code to run. With six
      // strings, those at 0 and 3 run. The parentheses turn a function declaration into an
      // expression, so that the script returns the function.
      for (let index = 0; index < sources.length; index += 3) {
        (runScript(ui, `(${sources[index]})`, "unpacker") as Callable).call({ __closure: {} });
      }
    },
    createSerializableString: packValue,
    createSerializableNumber: packValue,
    createSerializableBoolean: packValue,
    createSerializableHostObject: packValue,
    createSerializableNull: () => packValue(null),
    createSerializableUndefined: () => packValue(undefined),
    createSerializableObject: packObject,
    createSerializableArray: packArray,
    createSerializableWorklet: packWorklet,
    createSerializableInitializer: packInitializer,
    createSerializableLEGACY: packAny,
    createSerializableSet: (values: unknown[]) =>
      pack((engine) => new engine.Set(values.map((value) => unpackWorkletValue(value, engine)))),
    createSerializableRegExp: (pattern: string, flags: string) =>
      pack((engine) => new (engine.RegExp as RegExpConstructor)(pattern, flags)),
    createSerializableNonWorkletFunction(run: Callable, name?: string) {
      const unpack: Unpack = (engine) =>
        engine === host ? run : pack(unpack, call(engine, "__remoteFunctionUnpacker", name) as object);
      return pack(unpack);
    },
    createSynchronizable: (value: unknown) => packSynchronized({ value }),
    synchronizableGetBlocking: (reference: object) =>
      unpackWorkletValue(synchronized.get(reference)?.value, host),
    synchronizableSetBlocking(reference: object, value: unknown) {
      // Changes the shared state in place. For an unknown reference, the value goes to a temporary
      // object and is lost.
      Object.assign(synchronized.get(reference) ?? {}, { value });
    },
    createShareable(
      _host: number,
      initial: unknown,
      _isSync: boolean,
      decorateHost: unknown,
      decorateGuest: unknown,
    ) {
      // The value lives in the UI engine, whichever engine creates it, and is only built when that
      // engine first unpacks it.
      const getOwn = retain(() =>
        call(
          ui,
          "__shareableHostUnpacker",
          unpackWorkletValue(initial, ui),
          unpackWorkletValue(decorateHost, ui),
        ),
      );
      // Other engines receive a guest object with a new reference to the same shareable, which
      // leads back to the single value when unpacked in the UI engine.
      const unpack: Unpack = (engine) =>
        engine === ui
          ? getOwn(ui)
          : call(
              engine,
              "__shareableGuestUnpacker",
              UI_RUNTIME,
              pack(unpack),
              unpackWorkletValue(decorateGuest, engine),
            );
      return pack(unpack);
    },
    scheduleOnRN(run: object, args?: unknown) {
      later(() =>
        (unpackWorkletValue(run, app) as Callable)(
          ...((unpackWorkletValue(args, app) as unknown[] | undefined) ?? []),
        ),
      );
    },
    scheduleOnUI: (worklets: unknown) => {
      later(() => {
        for (const worklet of unpackWorkletValue(worklets, ui) as Callable[]) {
          worklet();
        }
        // Runs once after the whole batch, so microtasks queued by the first worklet wait until
        // the last one has returned.
        call(ui, "__callMicrotasks");
      });
    },
    // The worklet must return a packed value, which is then unpacked for the calling engine.
    runOnUISync: (worklet: unknown) => unpackWorkletValue(runInUi(worklet), host),
    setDynamicFeatureFlag() {},
  });

  const proxy = createProxy(ui);
  Object.assign(ui, {
    global: ui,
    _WORKLET: true,
    __DEV__: false,
    __RUNTIME_KIND: UI_RUNTIME,
    __RUNTIME_NAME: "UI",
    __workletsModuleProxy: proxy,
    performance: { now: () => performance.now() },
    _log() {},
    _toString: String,
    _createSerializableHostObject: proxy.createSerializableHostObject,
    _createSerializableString: packValue,
    _createSerializableNumber: packValue,
    _createSerializableBoolean: packValue,
    _createSerializableUndefined: proxy.createSerializableUndefined,
    _createSerializableNull: proxy.createSerializableNull,
    // Passes on only the first argument, so these arrays are never retained.
    _createSerializableArray: (values: unknown[]) => packArray(values),
    _createSerializableSynchronizable: (reference: object) => {
      const state = synchronized.get(reference);
      return state && packSynchronized(state);
    },
    __nativeRequestAnimationFrame: (run: (time: number) => void) => {
      // Uses Node's timer directly, so pausing the app's timers doesn't hold back these frames.
      setTimeout(() => run(performance.now()), FRAME);
    },
  });
  const module = {
    installTurboModule() {
      // The app's engine only gets its proxy when this function is called, while the UI engine has
      // its own from the start.
      app.__workletsModuleProxy = createProxy(app);
      return true;
    },
  };
  return { ui, module };
}
