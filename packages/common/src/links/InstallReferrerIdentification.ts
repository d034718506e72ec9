import { CachedConsumableImpl, type Either, parseQuery } from "../basics";

/** Asks the app store how the user found the app. */
export class InstallReferrerIdentificationService {
  private readonly _referrer = new CachedConsumableImpl(async () => {
    const answer = await this.root.nativeGooglePlayInstallReferrerProvider.getInstallReferrer();
    return answer.success ? answer.right : "";
  });

  constructor(
    private readonly root: {
      readonly nativeGooglePlayInstallReferrerProvider: { getInstallReferrer(): Promise<Either<string>> };
    },
    private readonly _parse: typeof parseInstallReferrer,
  ) {}

  subscribe(): void {
    void this._referrer.consume();
  }

  getInstallReferrer(): Promise<string> {
    return this._referrer.consume();
  }

  /** Returns the marketing campaign that led to the installation, as parameters such as "utm_source". */
  async identify(): Promise<Record<string, string>> {
    return this._parse(await this.getInstallReferrer());
  }
}

export function parseInstallReferrer(text: string): Record<string, string> {
  return parseQuery(text);
}
