import { performance } from "node:perf_hooks";
import workletFlags from "react-native-worklets/src/featureFlags/staticFlags.json";
import { createEngine, type Engine, FRAME, runScript } from "./engine";

/** Makes a value anew in another engine. */
type Unpack = (engine: Engine) => unknown;
type Callable = (...args: unknown[]) => unknown;

const UI_RUNTIME = 2;
/** By the object that one engine has of it. */
const packed = new WeakMap<object, Unpack>();
const synchronized = new WeakMap<object, { value: unknown }>();

function pack(unpack: Unpack, target: object = { __serializableRef: true }): object {
  packed.set(target, unpack);
  return target;
}

export function unpack(value: unknown, engine: Engine): unknown {
  return value === undefined ? undefined : packed.get(value as object)?.(engine);
}

/** The same object whenever it arrives. */
function retain(make: Unpack): Unpack {
  const made = new Map<Engine, unknown>();
  return (engine) => {
    if (!made.has(engine)) {
      made.set(engine, make(engine));
    }
    return made.get(engine);
  };
}

const call = (engine: Engine, name: string, ...args: unknown[]) => (engine[name] as Callable)(...args);
const packValue = (value: unknown) => pack(() => value);

function packObject(value: object, isRetained = false): object {
  const make: Unpack = (engine) =>
    engine.Object.fromEntries(Object.entries(value).map(([name, member]) => [name, unpack(member, engine)]));
  return pack(isRetained ? retain(make) : make);
}

function packArray(values: unknown[], isRetained = false): object {
  const make: Unpack = (engine) => engine.Array.from(values, (value) => unpack(value, engine));
  return pack(isRetained ? retain(make) : make);
}

function packWorklet(value: object): object {
  const worklet = packObject(value);
  return pack(retain((engine) => call(engine, "__valueUnpacker", unpack(worklet, engine), "Worklet")));
}

function packInitializer(value: object): object {
  const initializer = packObject(value);
  return pack(retain((engine) => call(engine, "__valueUnpacker", unpack(initializer, engine), "Handle")));
}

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
  const reference = pack((engine) => call(engine, "__synchronizableUnpacker", packSynchronized(state)));
  synchronized.set(reference, state);
  return reference;
}

/** The second engine of a phone, in which animations and gestures run, as React Native Worklets sets it up. */
export function addWorklets(app: Engine) {
  const ui = createEngine();
  const runInUi = (worklet: unknown) => (unpack(worklet, ui) as Callable)();
  const later = (run: () => void) => void setImmediate(run);
  const schedule = (...worklets: unknown[]) =>
    later(() => {
      worklets.forEach(runInUi);
      call(ui, "__callMicrotasks");
    });

  const createProxy = (host: Engine) => ({
    loadUnpackers(...sources: string[]) {
      for (let index = 0; index < sources.length; index += 3) {
        (runScript(ui, `(${sources[index]})`, "unpacker") as Callable).call({ __closure: {} });
      }
    },
    createSerializableString: packValue,
    createSerializableNumber: packValue,
    createSerializableBoolean: packValue,
    createSerializableBigInt: packValue,
    createSerializableHostObject: packValue,
    createSerializableNull: () => packValue(null),
    createSerializableUndefined: () => packValue(undefined),
    createSerializableObject: packObject,
    createSerializableArray: packArray,
    createSerializableWorklet: packWorklet,
    createSerializableInitializer: packInitializer,
    createSerializableLEGACY: packAny,
    createSerializableMap: (keys: unknown[], values: unknown[]) =>
      pack(
        (engine) =>
          new engine.Map(keys.map((key, index) => [unpack(key, engine), unpack(values[index], engine)])),
      ),
    createSerializableSet: (values: unknown[]) =>
      pack((engine) => new engine.Set(values.map((value) => unpack(value, engine)))),
    createSerializableError: (name: string, message: string, stack: string) =>
      pack((engine) => Object.assign(new (engine.Error as ErrorConstructor)(message), { name, stack })),
    createSerializableRegExp: (pattern: string, flags: string) =>
      pack((engine) => new (engine.RegExp as RegExpConstructor)(pattern, flags)),
    createSerializableNonWorkletFunction(run: Callable, name?: string) {
      const hand: Unpack = (engine) =>
        engine === host ? run : pack(hand, call(engine, "__remoteFunctionUnpacker", name) as object);
      return pack(hand);
    },
    createCustomSerializable: (data: unknown, type: number) =>
      pack((engine) => call(engine, "__customSerializableUnpacker", unpack(data, engine), type)),
    registerCustomSerializable(determine: unknown, pack: unknown, unpackIt: unknown, type: number) {
      const data = { determine: unpack(determine, ui), pack: unpack(pack, ui), unpack: unpack(unpackIt, ui) };
      (ui.__customSerializationRegistry as object[])[type] = data;
    },
    createSynchronizable: (value: unknown) => packSynchronized({ value }),
    synchronizableGetDirty: (reference: object) => unpack(synchronized.get(reference)?.value, host),
    synchronizableGetBlocking: (reference: object) => unpack(synchronized.get(reference)?.value, host),
    synchronizableSetBlocking(reference: object, value: unknown) {
      Object.assign(synchronized.get(reference) ?? {}, { value });
    },
    // Both engines share one thread here.
    synchronizableLock() {},
    synchronizableUnlock() {},
    createShareable(
      _host: number,
      initial: unknown,
      _isSync: boolean,
      decorateHost: unknown,
      decorateGuest: unknown,
    ) {
      const getOwn = retain(() =>
        call(ui, "__shareableHostUnpacker", unpack(initial, ui), unpack(decorateHost, ui)),
      );
      const hand: Unpack = (engine) =>
        engine === ui
          ? getOwn(ui)
          : call(engine, "__shareableGuestUnpacker", UI_RUNTIME, pack(hand), unpack(decorateGuest, engine));
      return pack(hand);
    },
    scheduleOnRN(run: object, args?: unknown) {
      later(() => (unpack(run, app) as Callable)(...((unpack(args, app) as unknown[] | undefined) ?? [])));
    },
    scheduleOnUI: (worklets: unknown) => {
      // Each is made when its turn comes.
      later(() => {
        for (const worklet of unpack(worklets, ui) as Callable[]) {
          worklet();
        }
        call(ui, "__callMicrotasks");
      });
    },
    runOnUISync: (worklet: unknown) => unpack(runInUi(worklet), host),
    runOnRuntimeSyncWithId: (_runtime: number, worklet: unknown) => unpack(runInUi(worklet), host),
    scheduleOnRuntimeWithId: (_runtime: number, worklet: unknown) => schedule(worklet),
    handlePromise(settle: object, value: unknown) {
      later(() => (unpack(settle, app) as Callable)(unpack(value, app)));
    },
    reportFatalErrorOnJS(message: string, stack: string, name: string) {
      throw Object.assign(new Error(message), { stack, name });
    },
    getStaticFeatureFlag: (name: string) => workletFlags[name as keyof typeof workletFlags],
    setDynamicFeatureFlag() {},
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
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
    _createSerializableBigInt: packValue,
    _createSerializableUndefined: proxy.createSerializableUndefined,
    _createSerializableNull: proxy.createSerializableNull,
    _createSerializableArray: (values: unknown[]) => packArray(values),
    _createSerializableObject: (value: object) => packObject(value),
    _createSerializableWorklet: packWorklet,
    _createSerializableInitializer: packInitializer,
    _createSerializableSynchronizable: (reference: object) => {
      const state = synchronized.get(reference);
      return state && packSynchronized(state);
    },
    __nativeRequestAnimationFrame: (run: (time: number) => void) => {
      setTimeout(() => run(performance.now()), FRAME);
    },
  });
  const module = {
    installTurboModule() {
      app.__workletsModuleProxy = createProxy(app);
      return true;
    },
  };
  return { ui, module };
}
