import type { AuthResult } from "../authResult";
import { SignInTokenState } from "./SignInTokenState";

/** The token that each step of a sign-in passes to the next one. */
export class FreshMultiFactorTokenStateImpl extends SignInTokenState {
  protected override pickToken({ credentials }: AuthResult): string | undefined {
    return credentials?.multiFactorToken;
  }
}
