import { AUTHORIZED, type AuthResult } from "../authResult";
import { SignInTokenState } from "./SignInTokenState";

/** The token that authorizes connections for the user's account. */
export class FreshAccessTokenStateImpl extends SignInTokenState {
  protected override pickToken({ kind, credentials }: AuthResult): string | undefined {
    return kind === AUTHORIZED ? credentials.accessToken : undefined;
  }
}
