import { type Context, createContext, useContext } from "react";

export function createNullableContext<T>(): Context<T | undefined> {
  return createContext<T | undefined>(undefined);
}

/** Returns the value of the context. Throws if the component isn't inside the context's provider. */
export function useForcedContext<T>(context: Context<T | undefined>): T {
  const value = useContext(context);
  if (value === undefined) {
    throw new Error(`${context.displayName ?? "A context"} has been used without its provider`);
  }
  return value;
}

/** Contains the composition root. Its type is `unknown` here, because its class is defined in the package "core". */
export const RootContext = createNullableContext<unknown>();
RootContext.displayName = "The root";
