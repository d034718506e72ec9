import { type Disposer, RouterImpl } from "common";
import type { AuthClientEvents } from "../AuthClient";
import { AUTHORIZED, type AuthResult, UNAUTHORIZED } from "../authResult";
import type { Jwt } from "../JwtHelper";

export const INITIALIZE: unique symbol = Symbol("INITIALIZE");
export const LOG_IN: unique symbol = Symbol("LOG_IN");
export const SWITCH: unique symbol = Symbol("SWITCH");
export const LOG_OUT: unique symbol = Symbol("LOG_OUT");

export interface AccountIdEvents {
  /** Sent once, when the stored credentials have been read. `accountId` is missing if no user is signed in. */
  [INITIALIZE]: [accountId?: string];
  [LOG_IN]: [accountId: string];
  [SWITCH]: [accountId: string];
  /** Also sent when a sign-in ends unfinished, so that listeners can delete the data that it left on the device. */
  [LOG_OUT]: [];
}

/** Reports when the account on this device changes. */
export class AccountIdStoreService {
  readonly events = new RouterImpl<AccountIdEvents>();
  private _accountId?: string;
  private _isInitialized = false;

  constructor(private readonly root: { readonly authClient: AuthClientEvents; readonly jwt: Jwt }) {}

  subscribe(): Disposer {
    return this.root.authClient.responses.domain.listen(({ args: [result] }) => this._follow(result));
  }

  private _follow(result: AuthResult): void {
    const previousId = this._accountId;
    if (result.kind === AUTHORIZED) {
      this._accountId = this._readAccountId(result.credentials.accessToken);
    } else if (result.kind === UNAUTHORIZED) {
      this._accountId = undefined;
    }

    if (!this._isInitialized) {
      this._isInitialized = true;
      this.events.send(INITIALIZE, this._accountId);
    } else if (result.kind === UNAUTHORIZED) {
      this.events.send(LOG_OUT);
    } else if (this._accountId !== undefined && this._accountId !== previousId) {
      this.events.send(previousId === undefined ? LOG_IN : SWITCH, this._accountId);
    }
  }

  /**
   * Returns an empty text if the token doesn't contain the account id, because `undefined` means that no user is signed
   * in.
   */
  private _readAccountId(accessToken: string): string {
    const parsed = this.root.jwt.parse(accessToken);
    return String((parsed.success && parsed.right.payload.sub) || "");
  }
}
