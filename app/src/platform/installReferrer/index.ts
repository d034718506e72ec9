import { type Either, wrap } from "common";
import { getInstallReferrerAsync } from "expo-application";

export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  /** What the store's page was opened with, such as "utm_source=google-play&utm_medium=organic". */
  getInstallReferrer(): Promise<Either<string>> {
    return wrap(getInstallReferrerAsync);
  }
}
