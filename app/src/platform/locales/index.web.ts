import type { Device } from "common";

/**
 * Unlike the phone's version, this doesn't use `expo-localization`, which would also look up number formats and make
 * the page load more slowly.
 */
export const locales: Device["locales"] = () =>
  navigator.languages.map((languageTag) => ({ languageCode: languageTag.split("-")[0], languageTag }));
