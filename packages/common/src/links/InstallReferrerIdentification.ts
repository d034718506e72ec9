import { CachedConsumableImpl, type Either, parseQuery } from "../basics";

/** Where the user found the app, according to the store. */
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

  /** The campaign of the install, with parameters such as "utm_source". */
  async identify(): Promise<Record<string, string>> {
    return this._parse(await this.getInstallReferrer());
  }
}

export function parseInstallReferrer(text: string): Record<string, string> {
  return parseQuery(text);
}
