import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";

/**
 * Sets the language of the web page. Screen readers need it for the pronunciation. Browsers need it to break words
 * correctly, and to avoid offering a translation if the page is already in the user's language.
 */
export const PageLanguage = observer(function PageLanguage() {
  const { languageCode } = useRoot().userPreferenceState;
  useEffect(() => {
    document.documentElement.lang = languageCode;
  }, [languageCode]);
  return null;
});
