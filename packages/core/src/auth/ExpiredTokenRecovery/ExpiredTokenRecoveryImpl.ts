import { unwrap } from "common";
import type { LocalAuthClientService } from "../AuthClient";

/** Lets users start again if they took too long to sign in. */
export class CommonExpiredTokenRecoveryImpl {
  constructor(private readonly root: { readonly authHelper: Pick<LocalAuthClientService, "reset"> }) {}

  /** Rejects if the stored credentials can't be read. */
  async recover(): Promise<void> {
    await unwrap(this.root.authHelper.reset());
  }
}
