import { AUTHORIZED, type AuthResult } from "../authResult";
import { BaseSignInTokenState } from "./BaseSignInTokenState";

/** The token that authorizes connections for the user's account. */
export class FreshAccessTokenStateImpl extends BaseSignInTokenState {
  protected override pickToken({ kind, credentials }: AuthResult): string | undefined {
    return kind === AUTHORIZED ? credentials.accessToken : undefined;
  }
}
