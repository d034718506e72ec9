import type { Language } from "api";

/** The label of the menu button for screen readers. The button itself only shows an icon. */
export const menuLabels: Readonly<Record<Language, string>> = {
  de: "Menü",
  en: "Menu",
  es: "Menú",
  fr: "Menu",
  it: "Menu",
  pt: "Menu",
  ru: "Меню",
};
