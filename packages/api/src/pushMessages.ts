/** Version of the format in which a message carries a `PushMessage`. */
export const MESSAGING_PROTOCOL_VERSION = 1;

/**
 * The server must send it with high priority, because Android delivers no other messages to an app in the background.
 */
export interface PushMessage {
  /** "wallet_deposit" plays the sound for deposits. */
  name?: string;
  title?: string;
  body?: string;
  /** Opened when the user taps the notification. */
  url?: string;
  icon?: string;
  /** Address of the picture. */
  image?: string;
  light?: boolean;
  vibrate?: boolean;
  sound?: boolean;
  /** Seconds until the notification disappears by itself. */
  ttl?: number;
  /** The notification stays until the user removes it, unless it has a `ttl`. */
  requireInteraction?: boolean;
  group?: { id: string; title: string; subtitle: string; body: string };
  actions?: { action: string; url: string; title: string; icon: string }[];
}
