import type { LogSettings } from "api";
import { type JsonRpcCaller, StaleAnswerFilter } from "common";
import { compareStructural, makeObservable, observableRef, runInAction, when } from "mobx";
import { type NotificationPreferences, settingsToState, stateToSettings } from "./notificationPreferences";
import { allMessages, type NotificationMessage } from "./notificationSections";

const SAVE_DELAY = 1000;

/**
 * The switches for notifications. They react immediately. A moment later, all changes are sent to the server together.
 */
export class NotificationSettingsState {
  private _choice?: NotificationPreferences = undefined;
  private _isPending = false;
  /** The settings that the server has. */
  private _saved?: LogSettings;
  /** The settings that are currently being sent to the server. */
  private _sent?: LogSettings;
  private readonly _saves = new StaleAnswerFilter();
  /** The timer for the next save. `undefined` if no save is scheduled. */
  private _saveTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller },
    private readonly getIsTransitioning: () => boolean,
  ) {
    makeObservable<this, "_choice" | "_isPending">(this, {
      _choice: observableRef,
      _isPending: observableRef,
    });
  }

  /**
   * Whether the settings are being reloaded. False during the first load, because placeholders already show that the
   * switches are loading.
   */
  readonly getAreSettingsPending = (): boolean => this._isPending && this._choice !== undefined;

  /** Whether any of these types of notifications is switched on. `undefined` until the settings have been loaded. */
  readonly getIsActive = (messages: readonly NotificationMessage[]): boolean | undefined =>
    this._choice && messages.some(({ id }) => this._choice?.enabled.has(id));

  readonly getIsTelegramActive = (): boolean | undefined => this._choice?.telegram;

  /** Switches all of these types of notifications off, or on if all of them were off. */
  readonly toggle = (messages: readonly NotificationMessage[]): void => {
    if (this._choice) {
      const { enabled, telegram } = this._choice;
      const ids = messages.map(({ id }) => id);
      const others = [...enabled].filter((id) => !ids.includes(id));
      const next = new Set(others.length < enabled.size ? others : [...others, ...ids]);
      this._change({ enabled: next, telegram: telegram && next.size > 0 });
    }
  };

  readonly toggleTelegram = (): void => {
    if (this._choice) {
      const { enabled, telegram } = this._choice;
      const all = allMessages.map(({ id }) => id);
      // If all notifications are switched off, switch them on as well. Otherwise, there would be nothing to send to
      // Telegram.
      this._change({ enabled: enabled.size > 0 ? enabled : new Set(all), telegram: !telegram });
    }
  };

  /** Loads the settings, or keeps the earlier ones if this fails. Returns `false` if no load has succeeded yet. */
  readonly refreshSettings = async (): Promise<boolean> => {
    const savedBefore = this._saved;
    runInAction(() => {
      this._isPending = true;
    });
    const answer = await this.root.tovrinWalletJsonRpcClient.call("logs.get_settings");
    // Wait until the screen has slid in, because rendering many switches at once would make it stutter.
    await when(() => !this.getIsTransitioning());
    runInAction(() => {
      this._isPending = false;
      if (answer.success && this._saved === savedBefore) {
        this._saved = answer.right.settings;
        this._returnToSaved();
        // Another app may have changed settings that have no switch here, such as `log_level`. Reset those, so that the
        // user gets exactly the notifications that are switched on.
        this._saveLater();
      }
    });
    return this._choice !== undefined;
  };

  /** Call this when the user leaves the screen or the app. */
  readonly saveNow = (): void => {
    if (this._saveTimer !== undefined) {
      void this._save();
    }
  };

  private _change(choice: NotificationPreferences): void {
    runInAction(() => {
      this._choice = choice;
    });
    this._saveLater();
  }

  private _saveLater(): void {
    this._saveTimer ??= setTimeout(() => void this._save(), SAVE_DELAY);
  }

  private async _save(): Promise<void> {
    clearTimeout(this._saveTimer);
    this._saveTimer = undefined;
    const settings = this._choice && stateToSettings(this._choice);
    if (!settings || compareStructural(settings, this._sent ?? this._saved)) {
      return;
    }
    this._sent = settings;
    const accept = this._saves.start();
    const answer = await this.root.tovrinWalletJsonRpcClient.call("logs.update_settings", { settings });
    if (answer.success && accept()) {
      this._saved = settings;
    }
    if (this._sent === settings) {
      this._sent = undefined;
    }
    this._returnToSaved();
  }

  /** Shows the settings that the server has. Does nothing while changes are being saved or waiting to be saved. */
  private _returnToSaved(): void {
    if (this._saved && !this._sent && this._saveTimer === undefined) {
      const choice = settingsToState(this._saved);
      runInAction(() => {
        this._choice = choice;
      });
    }
  }
}
