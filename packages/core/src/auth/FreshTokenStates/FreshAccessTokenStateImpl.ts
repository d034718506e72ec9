import { BaseFreshTokenStateImpl, FULFILLED } from "common";
import { AUTHORIZED } from "../authResult";
import type { FreshTokenRoot } from "./FreshTokenRoot";

/** The token that opens the server's socket to this account. */
export class FreshAccessTokenStateImpl extends BaseFreshTokenStateImpl {
  constructor(private readonly _root: FreshTokenRoot) {
    super(_root, 1000);
  }

  protected override getToken(): string | undefined {
    const state = this._root.authState.latest;
    return state?.status === FULFILLED && state.result.kind === AUTHORIZED
      ? state.result.credentials.accessToken
      : undefined;
  }
}
