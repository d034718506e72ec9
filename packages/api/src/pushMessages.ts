/** The version of the push message format. The app rejects messages with another version. */
export const MESSAGING_PROTOCOL_VERSION = 1;

/**
 * The content of a push message. The push message's data contains it as JSON in `message`, or contains its members one
 * by one as text. The server must send push messages with high priority. Otherwise, Android doesn't let the app handle
 * them in the background.
 */
export interface PushMessage {
  /** Messages with the name "wallet_deposit" play the sound for deposits. */
  name?: string;
  title?: string;
  body?: string;
  /** The link that opens when the user taps the notification. */
  url?: string;
  icon?: string;
  /** The URL of the picture. */
  image?: string;
  light?: boolean;
  vibrate?: boolean;
  sound?: boolean;
  /** Seconds until the notification disappears by itself. */
  ttl?: number;
  /** Whether the notification stays until the user removes it. Ignored if the message has a `ttl`. */
  requireInteraction?: boolean;
  group?: { id: string; title: string; subtitle: string; body: string };
  actions?: { action: string; url: string; title: string; icon: string }[];
}
