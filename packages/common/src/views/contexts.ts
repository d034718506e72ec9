import { type Context, createContext, useContext } from "react";

export function createNullableContext<T>(): Context<T | undefined> {
  return createContext<T | undefined>(undefined);
}

/** Throws if there is no provider above the view. */
export function useForcedContext<T>(context: Context<T | undefined>): T {
  const value = useContext(context);
  if (value === undefined) {
    throw new Error(`${context.displayName ?? "A context"} has been used without its provider`);
  }
  return value;
}

/** Holds the composition root. It's `unknown` here because its class belongs to core. */
export const RootContext = createNullableContext<unknown>();
RootContext.displayName = "The root";
