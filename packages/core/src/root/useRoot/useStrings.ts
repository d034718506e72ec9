import { useRoot } from "./useRoot";

/** Returns the app's texts in the user's language. Use this in observer components. */
export function useStrings() {
  const { translation, userPreferenceState } = useRoot();
  // Re-render the view whenever the language changes, because the view may pass texts to code that doesn't observe
  // them, such as the navigation.
  void userPreferenceState.languageCode;
  return translation.strings;
}
