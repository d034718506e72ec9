import { unwrap } from "common";
import type { LocalAuthClientService } from "../AuthClient";

/** The way out for a user who took too long to sign in. */
export class CommonExpiredTokenRecoveryImpl {
  constructor(private readonly root: { readonly authHelper: Pick<LocalAuthClientService, "reset"> }) {}

  /** Rejects with the error when the device's storage fails. */
  async recover(): Promise<void> {
    await unwrap(this.root.authHelper.reset());
  }
}
