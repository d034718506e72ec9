import type { LogSettings } from "api";
import { type JsonRpcCaller, StaleAnswerFilter } from "common";
import { TimeoutFlag } from "core";
import { compareStructural, makeObservable, observableRef, runInAction, when } from "mobx";
import { type NotificationChoice, settingsToState, stateToSettings } from "./notificationChoice";
import { allMessages, type NotificationMessage } from "./notificationSections";

const SAVE_DELAY = 1000;

/** The switches for notifications. They move at once, and a moment later the server is told of all changes together. */
export class NotificationSettingsState {
  private _choice?: NotificationChoice = undefined;
  private _isPending = false;
  readonly timeoutFlag = new TimeoutFlag(() => true);
  /** What the server has. */
  private _saved?: LogSettings;
  /** What is on its way there. */
  private _sent?: LogSettings;
  private readonly _saves = new StaleAnswerFilter();
  /** Runs while there may be something to save. */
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

  /** As long as there are none the switches tell it themselves. */
  readonly getAreSettingsPending = (): boolean => this._isPending && this._choice !== undefined;

  /** Whether any of the messages is on. Unknown until the settings are loaded. */
  readonly getIsActive = (messages: readonly NotificationMessage[]): boolean | undefined =>
    this._choice && messages.some(({ id }) => this._choice?.enabled.has(id));

  readonly getIsTelegramActive = (): boolean | undefined => this._choice?.telegram;

  /** Switches all of the messages off, or on if none of them was. */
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
      // Without a message there is nothing to send to Telegram.
      this._change({ enabled: enabled.size > 0 ? enabled : new Set(all), telegram: !telegram });
    }
  };

  readonly refreshSettings = async (): Promise<void> => {
    const savedBefore = this._saved;
    runInAction(() => {
      this._isPending = true;
    });
    this.timeoutFlag.clear();
    const answer = await this.root.tovrinWalletJsonRpcClient.call("logs.get_settings");
    // Many switches at once would make the screen stutter while it slides in.
    await when(() => !this.getIsTransitioning());
    runInAction(() => {
      this._isPending = false;
      if (answer.success && this._saved === savedBefore) {
        this._saved = answer.right.settings;
        this._returnToSaved();
        // Other apps may have left settings that mean more than the switches show. From now on they mean the same.
        this._saveLater();
      }
    });
    // What is there is enough.
    if (!this._choice) {
      this.timeoutFlag.follow(answer);
    }
  };

  /** For the moment in which the user leaves. */
  readonly saveNow = (): void => {
    if (this._saveTimer !== undefined) {
      void this._save();
    }
  };

  private _change(choice: NotificationChoice): void {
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

  /** What the user changed meanwhile stays, and is saved in its turn. */
  private _returnToSaved(): void {
    if (this._saved && !this._sent && this._saveTimer === undefined) {
      const choice = settingsToState(this._saved);
      runInAction(() => {
        this._choice = choice;
      });
    }
  }
}
