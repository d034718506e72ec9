import { type AuthStateService, BaseFreshTokenStateImpl, FULFILLED } from "common";
import type { AuthResult } from "../authResult";

type Root = ConstructorParameters<typeof BaseFreshTokenStateImpl>[0] & {
  readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
};

/**
 * A token of the current sign-in. Its expiry is checked against the server's clock, because the device's clock may be
 * wrong.
 */
export abstract class BaseSignInTokenState extends BaseFreshTokenStateImpl {
  constructor(private readonly _root: Root) {
    super(_root, 1000);
  }

  protected abstract pickToken(result: AuthResult): string | undefined;

  protected override getToken(): string | undefined {
    const result = this._result;
    return result && this.pickToken(result);
  }

  protected override getClockDistance(): number {
    return this._result?.credentials?.clockDistance ?? 0;
  }

  private get _result(): AuthResult | undefined {
    const state = this._root.authState.latest;
    return state?.status === FULFILLED ? state.result : undefined;
  }
}
