import { useRoot } from "./useRoot";

/** For observing views: the app's texts in the language of the user. */
export function useStrings() {
  const { translation, userPreferenceState } = useRoot();
  // A view also hands on texts that are read where nothing observes them, as by the navigation. It is drawn anew for all.
  void userPreferenceState.languageCode;
  return translation.strings;
}
