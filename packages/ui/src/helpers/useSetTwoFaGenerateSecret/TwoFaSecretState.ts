/*
 * Holds the secret of an authenticator setup, together with whether an app on the device can open
 * the setup link. Once `subscribe` is called, one reaction fetches or generates a missing secret
 * while the screen is focused, and another looks for an authenticator app each time the screen
 * comes to the foreground. Both put their answers into observable boxes, which views read through
 * the getters. The remaining methods act on user input: they copy the secret, open the
 * authenticator or lead to its store page. Failures to open the setup link are reported without
 * their details, since that link carries the secret.
 */
import {
  batchDisposers,
  type Disposer,
  delayResolve,
  device,
  type ErrorObject,
  SHA1,
  TOTP,
  TWO_FA_SECRET,
  UNKNOWN_ERROR,
  wrap,
} from "common";
import { getOSKind, OSKind, type Root } from "core";
import { observable, reaction, runInAction } from "mobx";
import { getAuthenticatorStoreLinks } from "./authenticatorStoreLinks";

const AUTHENTICATOR_APP = "googleauthenticator://";
/** In milliseconds. Lets the user read that the secret has been copied, before the authenticator covers the app. */
const OPENING_DELAY = 3000;

/** The functions that the screen provides. */
interface Screen {
  /**
   * Has to read observable state, because the reactions in `subscribe` re-run only when something
   * they track changes.
   */
  getIsFocused(): boolean;
  setError(error: ErrorObject): void;
  /**
   * Called for a newly generated secret, but not for a stored or given one.
   */
  onSecretGenerated(secret: string): void;
}

type TwoFaRoot = Pick<
  Root,
  | "accountStore"
  | "appWindowState"
  | "flashMessage"
  | "jsonSecureKeyValueStore"
  | "location"
  | "locationQuery"
  | "otp"
  | "translation"
  | "userPreferenceState"
>;

/** Manages the secret for setting up an authenticator app, and passes it to that app. */
export class TwoFaSecretState {
  /**
   * Undefined means that a secret is still needed. Setting it back to undefined while subscribed
   * and focused makes the first reaction prepare one again.
   */
  readonly secretBox = observable.box<string | undefined>(undefined);
  /**
   * Undefined until the first lookup has answered.
   */
  private readonly _hasAuthenticator = observable.box<boolean | undefined>(undefined);
  private _isOpeningPending = false;

  constructor(
    private readonly root: TwoFaRoot,
    private readonly _screen: Screen,
    initialSecret?: string,
  ) {
    // Needs no action, because nothing can observe the box yet. A given secret keeps the first
    // reaction from reading the store.
    this.secretBox.set(initialSecret);
  }

  readonly getSecret = (): string | undefined => this.secretBox.get();

  readonly getHasAuthenticator = (): boolean | undefined => this._hasAuthenticator.get();

  /** Returns a link that authenticator apps can open, or read from a QR code. */
  readonly getOtpAuthUri = (): string => {
    const { account } = this.root.accountStore;
    return this.root.otp.formAuthenticatorLink(TOTP, {
      accountName: account?.email || String(account?.id ?? ""),
      issuer: "TovrinWallet",
      algorithm: SHA1,
      secret: this.getSecret() ?? "",
      digits: 6,
    });
  };

  readonly getAuthenticatorStoreLinks = () =>
    getAuthenticatorStoreLinks(this.root.userPreferenceState.languageCode);

  /**
   * Does nothing while there is no secret. The message appears only if the clipboard call
   * succeeded and also answered true.
   */
  readonly onCopySecret = async (options: { title?: string; onPress?: () => void } = {}): Promise<void> => {
    const secret = this.getSecret();
    if (!secret) {
      return;
    }
    const copied = await wrap(() => device.clipboard.write(secret, { sensitive: true }));
    if (copied.success && copied.right) {
      this.root.flashMessage.showMessage({
        variant: "success",
        timeout: OPENING_DELAY,
        title: options.title || this.root.translation.strings.TwoFaCodeCopied,
        onPress: options.onPress,
      });
    }
  };

  readonly onDirectlyOpenAuthenticator = async (): Promise<void> => {
    // Not awaited, so the delay below counts from the press. The message stays for the same time,
    // and pressing it opens the app without the wait.
    void this.onCopySecret({
      title: this.root.translation.strings.CodeCopied,
      onPress: this._openAuthenticatorApp,
    });
    // Presses during the wait only copy again. With presses at 0 and 1000 ms, the wait still ends
    // at 3000 ms.
    if (!this._isOpeningPending) {
      this._isOpeningPending = true;
      await delayResolve(OPENING_DELAY);
      await this._openAuthenticatorApp();
    }
  };

  readonly onOpenAuthenticator = async (): Promise<void> => {
    const opened = await wrap(() => this.root.location.open(this.getOtpAuthUri()));
    if (!opened.success) {
      this._reportWithoutLink();
    }
  };

  readonly onInstallAuthenticator = async (): Promise<void> => {
    const opened = await wrap(() => this.root.location.open(this._getStorePage()));
    if (!opened.success) {
      // This error can be passed on in full, because the store link depends only on the system and
      // the language and holds no secret.
      this._screen.setError(opened.left);
    }
  };

  /**
   * The caller must call the returned disposer, or both reactions keep running after the screen
   * has gone.
   */
  subscribe(): Disposer {
    const { appWindowState } = this.root;
    return batchDisposers(
      reaction(
        () => this._screen.getIsFocused() && this.getSecret() === undefined,
        (isMissing) => {
          // The reaction runs only when the condition flips. After a failed attempt it stays true,
          // so the next attempt comes when the screen loses the focus and regains it.
          if (isMissing) {
            void this._prepareSecret();
          }
        },
        { fireImmediately: true },
      ),
      // Look for an authenticator app whenever the user returns, because they may have installed one in the meantime.
      reaction(
        () => this._screen.getIsFocused() && appWindowState.isActive && appWindowState.isFocused,
        (isInForeground) => {
          if (isInForeground) {
            void this._lookForAuthenticator();
          }
        },
        { fireImmediately: true },
      ),
    );
  }

  private async _prepareSecret(): Promise<void> {
    const { jsonSecureKeyValueStore, otp } = this.root;
    const stored = await jsonSecureKeyValueStore.get(TWO_FA_SECRET);
    // A failed read doesn't mean that nothing is stored. Going on would generate a secret that
    // differs from one the user may already have set up.
    if (!stored.success) {
      this._screen.setError(stored.left);
      return;
    }
    // An empty text or a value of another type counts as no secret.
    if (typeof stored.right === "string" && stored.right) {
      this._setSecret(stored.right);
      return;
    }
    const generated = await otp.generateSecret();
    if (!generated.success) {
      this._screen.setError(generated.left);
      return;
    }
    // Set first, so that `getSecret` already returns the new secret when the callback runs.
    // Nothing here writes it to the store; the callback is the only notice.
    this._setSecret(generated.right);
    this._screen.onSecretGenerated(generated.right);
  }

  private _setSecret(secret: string): void {
    // Callers get here after an await, where an enclosing action would no longer apply.
    runInAction(() => this.secretBox.set(secret));
  }

  private async _lookForAuthenticator(): Promise<void> {
    // Asks about the full setup link, so an error here could reveal the secret as well. On
    // failure, the previous answer stays.
    const answer = await wrap(() => this.root.locationQuery.canOpen(this.getOtpAuthUri()));
    if (answer.success) {
      runInAction(() => this._hasAuthenticator.set(answer.right));
    } else {
      this._reportWithoutLink();
    }
  }

  /**
   * An arrow function, because it is handed over as the message's `onPress` and would otherwise
   * lose `this`.
   */
  private readonly _openAuthenticatorApp = async (): Promise<void> => {
    const opened = await wrap(() => this.root.location.open(AUTHENTICATOR_APP));
    if (!opened.success) {
      await this.onInstallAuthenticator();
    }
    this._isOpeningPending = false;
  };

  /**
   * Reports an error without its description, because the operating system's description contains the link that
   * couldn't be opened, and this link contains the secret.
   */
  private _reportWithoutLink(): void {
    this._screen.setError({ kind: UNKNOWN_ERROR });
  }

  private _getStorePage(): string {
    const links = this.getAuthenticatorStoreLinks();
    switch (getOSKind()) {
      case OSKind.Android:
        return links.googleMobLink;
      case OSKind.IOs:
      case OSKind.MacOS:
        return links.iosMobLink;
      case OSKind.Windows:
      case OSKind.Linux:
        return links.extensionLink;
      default:
        return links.googleWebLink;
    }
  }
}
