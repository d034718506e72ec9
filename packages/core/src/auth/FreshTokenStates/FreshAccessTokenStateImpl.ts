import { AUTHORIZED, type AuthResult } from "../authResult";
import { SignInTokenState } from "./SignInTokenState";

/** The token that opens the server's socket to this account. */
export class FreshAccessTokenStateImpl extends SignInTokenState {
  protected override pickToken({ kind, credentials }: AuthResult): string | undefined {
    return kind === AUTHORIZED ? credentials.accessToken : undefined;
  }
}
