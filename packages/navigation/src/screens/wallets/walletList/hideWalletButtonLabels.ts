import type { Language } from "api";

/** Labels for screen readers, because the button only shows an icon. */
export const hideWalletButtonLabels: Readonly<Record<Language, (currency: string) => string>> = {
  de: (currency) => `${currency}-Wallet ausblenden`,
  en: (currency) => `Hide ${currency} wallet`,
  es: (currency) => `Ocultar el monedero ${currency}`,
  fr: (currency) => `Masquer le portefeuille ${currency}`,
  it: (currency) => `Nascondi il portafoglio ${currency}`,
  pt: (currency) => `Ocultar a carteira ${currency}`,
  ru: (currency) => `Скрыть кошелек ${currency}`,
};
