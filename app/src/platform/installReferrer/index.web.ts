import { type Either, success } from "common";

/** Always returns an empty referrer, because in a browser, the app doesn't come from a store. */
export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  async getInstallReferrer(): Promise<Either<string>> {
    return success("");
  }
}
