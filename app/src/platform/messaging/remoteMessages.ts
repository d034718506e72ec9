import { type Disposer, wrap } from "common";
import { CREDENTIALS_KEY } from "core";
import { secrets } from "../storage";

/** A message from the platform's push service. */
export interface RemoteMessage {
  /** If this is set, the system itself shows the message while the app is in the background. */
  notification?: object;
  data?: Record<string, string | object>;
}

export interface PushService {
  /** Returns whether this phone may receive messages. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  onTokenRefresh(handler: (token: string) => void): Disposer;
  /** Listens to messages while the app is in the foreground. */
  onMessage(handler: (message: RemoteMessage) => void): Disposer;
  /** Sets the handler for messages that arrive while the app is in the background or isn't running. */
  setBackgroundMessageHandler(handler: (message: RemoteMessage) => Promise<void>): void;
  /** Whether an iPhone has started the app only to deliver a message. */
  getIsHeadless(): Promise<boolean>;
}

/**
 * Returns the data of a message if the app has to show it. If the user has signed out while offline, messages keep
 * arriving and must be ignored.
 */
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
