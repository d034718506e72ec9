/** Form of the data map that carries a `PushMessage`. */
export const MESSAGING_PROTOCOL_VERSION = 1;

export interface PushMessage {
  // all optional
  name?: string; // "wallet_deposit" selects the deposit channel with its sound
  title?: string;
  body?: string;
  url?: string; // opened by a press
  icon?: string;
  image?: string; // picture addresses
  light?: boolean;
  vibrate?: boolean;
  sound?: boolean;
  ttl?: number; // seconds until it removes itself
  requireInteraction?: boolean; // with no `ttl`: stays until removed
  group?: { id: string; title: string; subtitle: string; body: string };
  actions?: { action: string; url: string; title: string; icon: string }[];
}
