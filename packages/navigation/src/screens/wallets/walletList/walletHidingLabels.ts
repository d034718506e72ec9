/*
 * Maps each language to a function that puts the currency's name into the label, so `en` turns
 * "Bitcoin" into "Hide Bitcoin wallet". A missing language is a type error.
 */
import type { Language } from "api";

/** For screen readers: the button itself shows an icon alone. */
export const walletHidingLabels: Readonly<Record<Language, (currency: string) => string>> = {
  de: (currency) => `${currency}-Wallet ausblenden`,
  en: (currency) => `Hide ${currency} wallet`,
  es: (currency) => `Ocultar el monedero ${currency}`,
  fr: (currency) => `Masquer le portefeuille ${currency}`,
  it: (currency) => `Nascondi il portafoglio ${currency}`,
  pt: (currency) => `Ocultar a carteira ${currency}`,
  ru: (currency) => `Скрыть кошелек ${currency}`,
};
