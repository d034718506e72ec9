import { RootContext } from "common/views";
import { useContext } from "react";
import type { Root } from "../Root";

/** Returns the composition root, which owns everything that exists once in the app. */
export function useRoot(): Root {
  const root = useContext(RootContext);
  if (root === undefined) {
    throw new Error("The root store has been used out of context");
  }
  return root as Root;
}
