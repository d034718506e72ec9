import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";

/** Tells the browser and screen readers which language the web page is in. */
export const PageLanguageAttribute = observer(function PageLanguageAttribute() {
  const { languageCode } = useRoot().userPreferenceState;
  useEffect(() => {
    document.documentElement.lang = languageCode;
  }, [languageCode]);
  return null;
});
