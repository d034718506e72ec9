/*
 * Picks the light or dark theme from the user's choice and the device's setting. Both are
 * observable, so MobX observers of `theme` update when the outcome changes. Until `subscribe` is
 * called, device changes go unnoticed and the stored choice isn't loaded.
 */
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { Appearance } from "react-native";
import type { Disposer, Either } from "../../basics";
import { createTheme, type Theme, type ThemeRoot } from "./Theme";

export const ThemeKind = { Auto: "auto", Light: "light", Dark: "dark" } as const;
export type ThemeKind = (typeof ThemeKind)[keyof typeof ThemeKind];

interface Root extends ThemeRoot {
  readonly jsonKeyValueStore: {
    get(key: string): Promise<Either<unknown>>;
    set(key: string, value: unknown): Promise<Either>;
  };
}

const STORAGE_KEY = "theme";

function isDeviceDark(): boolean {
  return Appearance.getColorScheme() === "dark";
}

function isThemeKind(value: unknown): value is ThemeKind {
  return Object.values<unknown>(ThemeKind).includes(value);
}

/** Whether the app is light or dark. The user's choice wins over the device's setting. */
export class AppearanceService {
  private readonly _lightTheme: Theme;
  private readonly _darkTheme: Theme;
  /**
   * `undefined` means that nothing has been chosen or restored yet. This differs from `auto`,
   * which is a choice that a stored theme must not replace.
   */
  private _choice: ThemeKind | undefined = undefined;
  private _isDeviceDark = isDeviceDark();

  constructor(private readonly _root: Root) {
    // Create each theme only once, because `useStyles` caches styles by theme object.
    this._lightTheme = createTheme(_root, false);
    this._darkTheme = createTheme(_root, true);
    makeObservable<this, "_choice" | "_isDeviceDark">(this, {
      _choice: observableRef,
      _isDeviceDark: observableRef,
      isDark: computed,
    });
  }

  get preferredThemeKind(): ThemeKind {
    return this._choice ?? ThemeKind.Auto;
  }

  get isDark(): boolean {
    return this.preferredThemeKind === ThemeKind.Auto
      ? this._isDeviceDark
      : this.preferredThemeKind === ThemeKind.Dark;
  }

  get theme(): Theme {
    return this.isDark ? this._darkTheme : this._lightTheme;
  }

  async setThemeMode(kind: ThemeKind): Promise<void> {
    // Applies the choice before the storage is awaited, so the theme changes without delay.
    runInAction(() => {
      this._choice = kind;
    });
    await this._root.jsonKeyValueStore.set(STORAGE_KEY, kind);
  }

  subscribe(): Disposer {
    // Catches a change of the device's mode between construction and subscription.
    this._followDevice();
    const subscription = Appearance.addChangeListener(this._followDevice);
    void this._restoreChoice();
    return () => subscription.remove();
  }

  /**
   * An arrow function keeps `this` when it's passed as a listener.
   */
  private readonly _followDevice = () => {
    runInAction(() => {
      this._isDeviceDark = isDeviceDark();
    });
  };

  private async _restoreChoice(): Promise<void> {
    const stored = await this._root.jsonKeyValueStore.get(STORAGE_KEY);
    // Code after an `await` no longer belongs to an earlier action, so this change needs its own.
    runInAction(() => {
      // Ignore the stored theme if the user has chosen one while storage was being read.
      if (this._choice === undefined && stored.success && isThemeKind(stored.right)) {
        this._choice = stored.right;
      }
    });
  }
}
