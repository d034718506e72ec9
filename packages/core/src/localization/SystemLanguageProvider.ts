import type { Language } from "api";
import type { LanguageTranslationBridgeImpl } from "./LanguageTranslationBridge";
import type { SystemLocaleProviderService } from "./SystemLocaleProvider";

/**
 * The language of the device, or English if the app doesn't support it. The app may be showing a different language,
 * because the user can choose one.
 */
export class SystemLanguageProviderImpl {
  constructor(
    private readonly root: {
      readonly languageTranslationBridge: LanguageTranslationBridgeImpl;
      readonly systemLocaleProvider: Pick<SystemLocaleProviderService, "getLocales">;
    },
  ) {}

  getLanguage(): Language {
    const [preferred] = this.root.systemLocaleProvider.getLocales();
    return this.root.languageTranslationBridge.pickClosestLanguage(preferred?.languageCode);
  }
}
