import type { Device } from "common";

/** Only returns language names. Phones also report number formats, but reading them would delay the start of a page. */
export const locales: Device["locales"] = () =>
  navigator.languages.map((languageTag) => ({ languageCode: languageTag.split("-")[0], languageTag }));
