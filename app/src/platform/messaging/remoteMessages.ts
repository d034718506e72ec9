import { type Disposer, wrap } from "common";
import { CREDENTIALS_KEY } from "core";
import { secrets } from "../storage";

/** A message as the platform's push service delivers it. */
export interface RemoteMessage {
  /** The system itself shows a message that has one. */
  notification?: object;
  data?: Record<string, string | object>;
}

/** The platform's push service. */
export interface PushService {
  /** Whether this phone may be sent messages. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  onTokenRefresh(handler: (token: string) => void): Disposer;
  /** While the app is in front. */
  onMessage(handler: (message: RemoteMessage) => void): Disposer;
  /** While it is not, or is not even running. */
  setBackgroundMessageHandler(handler: (message: RemoteMessage) => Promise<void>): void;
  /** Whether an iPhone started the app for a message alone. */
  getIsHeadless(): Promise<boolean>;
}

/** The data of a message that the app has to show. They go on coming to a device that signed out without a connection. */
export async function getDataToShow({
  notification,
  data,
}: RemoteMessage): Promise<Record<string, string> | undefined> {
  return notification || !data || (await isSignedOut()) ? undefined : (data as Record<string, string>);
}

async function isSignedOut(): Promise<boolean> {
  const credentials = await wrap(async () => secrets.get(CREDENTIALS_KEY));
  return credentials.success && !credentials.right;
}
