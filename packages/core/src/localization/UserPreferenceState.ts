import type { Language } from "api";
import { device, reportUnexpectedError, StoredJson } from "common";
import { makeObservable, observableRef, runInAction } from "mobx";
import { LanguageTranslationBridgeImpl } from "./LanguageTranslationBridge";
import { isLanguage, loadLanguage } from "./languages";

/**
 * The current language. The app only switches to a language after its texts have been loaded, and only starts once the
 * first language is ready.
 */
export class UserPreferenceStateImpl {
  private _languageCode?: Language;
  private _choice?: Language;
  private _latestRequest?: Language;
  private readonly _stored = new StoredJson("language");
  private readonly _bridge = new LanguageTranslationBridgeImpl();

  constructor() {
    makeObservable<this, "_languageCode">(this, { _languageCode: observableRef });
  }

  get languageCode(): Language {
    return this._languageCode ?? "en";
  }

  get isLoaded(): boolean {
    return this._languageCode !== undefined;
  }

  /** Loads the language that the user chose earlier, or else that of the device. */
  async load(): Promise<void> {
    const stored = await this._stored.read();
    this._choice = isLanguage(stored) ? stored : undefined;
    await this._show(this._choice ?? this._getDeviceLanguage());
    if (!this.isLoaded) {
      await this._show("en");
    }
  }

  setLanguageCode(language: Language): void {
    this._choice = language;
    void this._stored.write(language);
    void this._show(language);
  }

  handleDeviceLanguageChange(): void {
    if (!this._choice) {
      void this._show(this._getDeviceLanguage());
    }
  }

  private _getDeviceLanguage(): Language {
    return this._bridge.pickClosestLanguage(device.locales()[0]?.languageCode);
  }

  private async _show(language: Language): Promise<void> {
    this._latestRequest = language;
    try {
      await loadLanguage(language);
    } catch (thrown) {
      reportUnexpectedError(thrown);
      return;
    }
    if (this._latestRequest === language) {
      runInAction(() => {
        this._languageCode = language;
      });
    }
  }
}
