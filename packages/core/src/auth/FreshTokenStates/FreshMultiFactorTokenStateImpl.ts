import { BaseFreshTokenStateImpl, FULFILLED } from "common";
import { MULTI_FACTOR, PRE_AUTH } from "../authResult";
import type { FreshTokenRoot } from "./FreshTokenRoot";

/** The token that carries a sign-in from one step to the next. */
export class FreshMultiFactorTokenStateImpl extends BaseFreshTokenStateImpl {
  constructor(private readonly _root: FreshTokenRoot) {
    super(_root, 1000);
  }

  protected override getToken(): string | undefined {
    const state = this._root.authState.latest;
    return state?.status === FULFILLED &&
      (state.result.kind === PRE_AUTH || state.result.kind === MULTI_FACTOR)
      ? state.result.credentials.multiFactorToken
      : undefined;
  }
}
