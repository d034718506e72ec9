import { type Either, success } from "common";

/** No store leads to a browser's app. */
export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  // biome-ignore lint/complexity/noUselessConstructor: built with the root, like every service.
  constructor(_root: unknown) {}

  async getInstallReferrer(): Promise<Either<string>> {
    return success("");
  }
}
