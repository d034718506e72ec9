import type { Language } from "api";

/**
 * The label of the menu button for screen readers, because the button only shows an icon. In the wide layout, also the
 * label of the menu.
 */
export const menuLabelByLanguage: Readonly<Record<Language, string>> = {
  de: "Menü",
  en: "Menu",
  es: "Menú",
  fr: "Menu",
  it: "Menu",
  pt: "Menu",
  ru: "Меню",
};
