import type { FlashMessageImpl } from "common";
import type { LocalAuthClientService } from "core";

export interface ServerSwitcherRoot {
  readonly authHelper: Pick<LocalAuthClientService, "signOut">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
}

/**
 * Signs the user out before the server changes, so that no server receives the credentials for another one. Use this
 * for every change of the server while a user is signed in.
 */
export class ServerSwitcher {
  private _isChanging = false;

  constructor(
    private readonly root: ServerSwitcherRoot,
    private readonly _reason: string,
  ) {}

  /** Ignores further calls until the change is done. */
  async run(change: () => Promise<void>): Promise<void> {
    if (this._isChanging) {
      return;
    }
    this._isChanging = true;
    const signedOut = await this.root.authHelper.signOut({ reason: this._reason });
    if (signedOut.success) {
      await change();
    } else {
      this.root.flashMessage.showMessage({
        title: "The server was not changed",
        text: "The sign-out has failed.",
        variant: "danger",
      });
    }
    this._isChanging = false;
  }
}
