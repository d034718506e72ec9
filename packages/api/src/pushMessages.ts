/** Form of the data map that carries a `PushMessage`. */
export const MESSAGING_PROTOCOL_VERSION = 1;

/** Must be sent with high priority: Android gives an app that is not in front no other. */
export interface PushMessage {
  /** "wallet_deposit" comes with the sound of deposits. */
  name?: string;
  title?: string;
  body?: string;
  /** A press opens it. */
  url?: string;
  icon?: string;
  /** Where the picture is. */
  image?: string;
  light?: boolean;
  vibrate?: boolean;
  sound?: boolean;
  /** Seconds until it goes by itself. */
  ttl?: number;
  /** Without a `ttl` it stays until the user removes it. */
  requireInteraction?: boolean;
  group?: { id: string; title: string; subtitle: string; body: string };
  actions?: { action: string; url: string; title: string; icon: string }[];
}
