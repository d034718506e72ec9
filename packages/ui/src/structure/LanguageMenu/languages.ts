import type { Language } from "api";
import type { Icon } from "../../icons";
import { DeFlagSvg, EnFlagSvg, EsFlagSvg, FrFlagSvg, ItFlagSvg, PtBRFlagSvg, RuFlagSvg } from "../../images";

export interface LanguageEntry {
  /** The English name of the language. It isn't translated. */
  text: string;
  Icon: Icon;
}

/** The languages of the app, in the order in which the user sees them. */
export const LANGUAGES: Readonly<Record<Language, LanguageEntry>> = {
  en: { text: "English", Icon: EnFlagSvg },
  fr: { text: "French", Icon: FrFlagSvg },
  de: { text: "German", Icon: DeFlagSvg },
  it: { text: "Italian", Icon: ItFlagSvg },
  ru: { text: "Russian", Icon: RuFlagSvg },
  es: { text: "Spanish", Icon: EsFlagSvg },
  pt: { text: "Portuguese (Brazil)", Icon: PtBRFlagSvg },
};
