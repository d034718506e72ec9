/*
 * Reads the device's languages and tells the app when they change. Changes are only noticed after
 * `subscribe` has been called: window events other than background and blur then compare the
 * current list with `_announced`. A difference goes first to the listeners of `locales` and then
 * to `userPreferenceState`.
 */
import {
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  type AppWindowEvents,
  BusImpl,
  type Disposer,
  device,
  type RouterImpl,
} from "common";
import { compareStructural } from "mobx";
import type { UserPreferenceStateImpl } from "./UserPreferenceState";

export interface DeviceLocale {
  languageCode: string;
  languageTag: string;
}

/** The languages that the user prefers on this device, the most preferred one first. */
export class SystemLocaleProviderService {
  readonly locales = new BusImpl<[locales: DeviceLocale[]]>();
  /**
   * Read at construction, so that only later changes are announced.
   */
  private _announced = this.getLocales();

  constructor(
    private readonly root: {
      readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
      readonly userPreferenceState: Pick<UserPreferenceStateImpl, "handleDeviceLanguageChange">;
    },
  ) {}

  getLocales(): DeviceLocale[] {
    return device.locales().map(({ languageCode, languageTag }) => ({
      languageCode: languageCode || "en",
      languageTag,
    }));
  }

  subscribe(): Disposer {
    return this.root.appWindow.updates.domain.listen(({ theme }) => {
      if (theme !== APP_WINDOW_BACKGROUND && theme !== APP_WINDOW_BLUR) {
        this._announceChange();
      }
    });
  }

  private _announceChange(): void {
    const locales = this.getLocales();
    // `getLocales` builds new objects on each call, so comparing references would announce a
    // change every time.
    if (!compareStructural(locales, this._announced)) {
      this._announced = locales;
      this.locales.send(locales);
      this.root.userPreferenceState.handleDeviceLanguageChange();
    }
  }
}
