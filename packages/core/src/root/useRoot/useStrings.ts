import { useRoot } from "./useRoot";

/** For observing views: the app's texts in the language of the user. */
export function useStrings() {
  return useRoot().translation.strings;
}
