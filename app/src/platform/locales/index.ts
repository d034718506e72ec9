/*
 * Lists the user's preferred locales, with `undefined` in place of null if a language code is
 * missing.
 */
import type { Device } from "common";
import { getLocales } from "expo-localization";

export const locales: Device["locales"] = () =>
  getLocales().map(({ languageCode, languageTag }) => ({
    languageCode: languageCode ?? undefined,
    languageTag,
  }));
