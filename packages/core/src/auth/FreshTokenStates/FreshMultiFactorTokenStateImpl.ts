import type { AuthResult } from "../authResult";
import { SignInTokenState } from "./SignInTokenState";

/** The token that carries a sign-in from one step to the next. */
export class FreshMultiFactorTokenStateImpl extends SignInTokenState {
  protected override pickToken({ credentials }: AuthResult): string | undefined {
    return credentials?.multiFactorToken;
  }
}
