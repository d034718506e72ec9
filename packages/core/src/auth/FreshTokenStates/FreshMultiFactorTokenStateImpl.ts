import type { AuthResult } from "../authResult";
import { BaseSignInTokenState } from "./BaseSignInTokenState";

/** The token that each step of a sign-in passes to the next one. */
export class FreshMultiFactorTokenStateImpl extends BaseSignInTokenState {
  protected override pickToken({ credentials }: AuthResult): string | undefined {
    return credentials?.multiFactorToken;
  }
}
