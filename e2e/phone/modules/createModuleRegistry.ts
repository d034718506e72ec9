import type { Phone } from "../Phone";
import { EXPO } from "./expoModules";

/** The functions and constants of a native module. */
export type Members = Record<string, unknown>;

/** Native modules that a release build doesn't have. */
const ABSENT = /Dev[A-Z]|^Expo(Go$|Updates)|HMR|LogBox|NativeModulesProxy|PlatformLocalStorage|SQLite|Perf/;

/**
 * Returns a function that finds native modules by their names. The app can also call methods that aren't simulated,
 * which do nothing and return `undefined`.
 */
export function createModuleRegistry(
  phone: Phone,
  modules: Record<string, Members>,
): (name: string | symbol) => unknown {
  const opened = new Map<string, object>();
  return (name) => {
    if (typeof name === "symbol" || ABSENT.test(name)) {
      return null;
    }
    const module = opened.get(name) ?? open(phone, name, modules[name] ?? {});
    opened.set(name, module);
    return module;
  };
}

function open(phone: Phone, module: string, members: Members): object {
  return new Proxy(members, {
    get(_, name) {
      if (typeof name === "symbol" || name === "then") {
        return undefined;
      }
      // Return classes and `ViewPrototypes` as they are, because the conversion below would break them. Their names
      // start with a capital letter.
      if (/^[A-Z][a-z]/.test(name)) {
        return members[name] ?? EXPO.SharedObject;
      }
      const answerNothing = () =>
        name === "getConstants" ? {} : phone.log(`${module}.${name} got no answer`);
      const member = name in members ? members[name] : answerNothing;
      return typeof member === "function"
        ? (...args: unknown[]) => phone.toEngineValue(member(...args))
        : phone.toEngineValue(member);
    },
  });
}
