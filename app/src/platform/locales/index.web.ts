import type { Device } from "common";

/** Only names: the number formats that a phone reports with them would hold up the start of a page. */
export const locales: Device["locales"] = () =>
  navigator.languages.map((languageTag) => ({ languageCode: languageTag.split("-")[0], languageTag }));
