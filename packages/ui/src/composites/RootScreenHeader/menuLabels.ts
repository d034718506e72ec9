import type { Language } from "api";

/** For screen readers: the button itself shows an icon alone. */
export const menuLabels: Readonly<Record<Language, string>> = {
  de: "Menü",
  en: "Menu",
  es: "Menú",
  fr: "Menu",
  it: "Menu",
  pt: "Menu",
  ru: "Меню",
};
