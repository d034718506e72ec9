import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";

/** Tells screen readers how to speak, and browsers where words may break and that there is nothing to translate. */
export const PageLanguage = observer(function PageLanguage() {
  const { languageCode } = useRoot().userPreferenceState;
  useEffect(() => {
    document.documentElement.lang = languageCode;
  }, [languageCode]);
  return null;
});
