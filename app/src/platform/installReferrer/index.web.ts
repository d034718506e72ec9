import { type Either, success } from "common";

/** No store leads to a browser's app. */
export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  async getInstallReferrer(): Promise<Either<string>> {
    return success("");
  }
}
