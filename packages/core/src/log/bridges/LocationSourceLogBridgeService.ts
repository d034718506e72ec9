/*
 * Writes a record for the link that launched the app, if there is one, and for each link that
 * arrives afterwards. The two cases differ only in the heading above the link.
 */
import type { Disposer } from "common";
import type { LocationSource } from "../../platform";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";

export class UrlLogContent implements LogContent {
  constructor(
    private readonly _locator: string,
    private readonly _description: string,
  ) {}

  get body(): string {
    // Dropping empty lines means that an empty link leaves only the heading, without a line break
    // after it.
    return [this._description, this._locator].filter((line) => line !== "").join("\n");
  }
}

/** Logs the dynamic links that open the app. */
export class LocationSourceLogBridgeService {
  constructor(
    private readonly root: { readonly log: Pick<LogProviderService, "write"> },
    private readonly _source: LocationSource,
  ) {}

  subscribe(): Disposer {
    // Not awaited, so that the listener for later links is registered at once and the disposer can
    // be returned synchronously.
    void this._writeInitialLink();
    return this._source.updates.listen((link) =>
      this.root.log.write(new UrlLogContent(link, "Dynamic Link:")),
    );
  }

  private async _writeInitialLink(): Promise<void> {
    const link = await this._source.getInitial();
    // Nothing is logged if the lookup fails or the app was opened without a link.
    if (link.success && link.right !== undefined) {
      this.root.log.write(new UrlLogContent(link.right, "Initial Dynamic Link:"));
    }
  }
}
