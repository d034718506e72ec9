import type { Phone } from "../Phone";
import { EXPO } from "./expoModules";

/** Of a native module: functions, and the constants that it tells at the start. */
export type Members = Record<string, unknown>;

/** Missing in a finished app. */
const ABSENT = /Dev[A-Z]|^Expo(Go$|Updates)|HMR|LogBox|NativeModulesProxy|PlatformLocalStorage|SQLite|Perf/;

/** Lets the app find the modules by their names, and itself call what it only tells the phone: that needs no answer. */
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
      // Classes.
      if (/^[A-Z][a-z]/.test(name)) {
        return members[name] ?? EXPO.SharedObject;
      }
      const answerNothing = () =>
        name === "getConstants" ? {} : phone.log(`${module}.${name} gives no answer here`);
      const member = name in members ? members[name] : answerNothing;
      return typeof member === "function"
        ? (...args: unknown[]) => phone.hand(member(...args))
        : phone.hand(member);
    },
  });
}
