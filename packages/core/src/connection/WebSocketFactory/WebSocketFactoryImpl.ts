/*
 * Collects what identifies the device, the app and the launch, puts it into the query of the
 * server's URL and opens a WebSocket there.
 */
import { type ConfigurationState, type Either, formatQuery, type Http } from "common";
import type { DeviceInfo, SessionContextProvider } from "../../platform";

/** Opens sockets to the server of the current environment. */
export class WebSocketFactoryImpl {
  constructor(
    private readonly root: {
      readonly configuration: Pick<ConfigurationState, "values">;
      readonly deviceIdentification: { getDeviceId(): Promise<Either<string>> };
      readonly deviceInfo: DeviceInfo;
      readonly http: Pick<Http, "createWebSocket">;
      readonly launchApplicationUniqueIdProvider: { getLauid(): Promise<{ lauid: string } | undefined> };
      readonly sessionContextProvider: SessionContextProvider;
    },
  ) {}

  async create(): Promise<Either<WebSocket>> {
    const deviceId = await this.root.deviceIdentification.getDeviceId();
    // The device ID is required: without it no socket is created, and the caller gets the error
    // unchanged.
    if (!deviceId.success) {
      return deviceId;
    }
    // The launch ID is optional, so its absence doesn't prevent the connection.
    const launch = await this.root.launchApplicationUniqueIdProvider.getLauid();
    const query = formatQuery({
      app_id: this.root.deviceInfo.getBundleId(),
      app_ver: this.root.deviceInfo.getAppVersionWithBuildNumber(),
      device_id: deviceId.right,
      platform: this.root.sessionContextProvider.getContext().platform.toLowerCase(),
      lauid: launch?.lauid || undefined,
    });
    // The URL is read for each new socket, so a changed configuration applies from the next
    // connection on.
    return this.root.http.createWebSocket(
      `${this.root.configuration.values.tovrinWalletJsonRpcUrl}?${query}`,
    );
  }
}
