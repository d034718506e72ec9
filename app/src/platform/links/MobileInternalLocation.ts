import {
  BusImpl,
  batchDisposers,
  CachedConsumableImpl,
  type Disposer,
  type Either,
  type NotificationLinksImpl,
  wrap,
} from "common";
import type { LocationSource } from "core";
import { getLaunchLink, listenToLinks } from "./deepLinks";

/**
 * Provides the link that has opened the app, and all links that arrive while the app is running. This includes the
 * links of pressed notifications.
 */
export class MobileInternalLocationService implements LocationSource {
  readonly updates = new BusImpl<[link: string]>();
  private readonly _launchLink = new CachedConsumableImpl(() => wrap(getLaunchLink));

  constructor(
    private readonly root: {
      readonly localNotificationsLocationSource: { takeLink(): Promise<string | undefined> };
      readonly notificationLinks: Pick<NotificationLinksImpl, "receive">;
    },
  ) {}

  getInitial(): Promise<Either<string | undefined>> {
    return this._launchLink.consume();
  }

  subscribe(): Disposer {
    const send = (link: string) => this.updates.send(link);
    void this._sendPressedLink();
    return batchDisposers(listenToLinks(send), this.root.notificationLinks.receive(send));
  }

  private async _sendPressedLink(): Promise<void> {
    const link = await this.root.localNotificationsLocationSource.takeLink();
    if (link !== undefined) {
      this.updates.send(link);
    }
  }
}
