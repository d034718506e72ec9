/*
 * Stands in for a phone's push service in the browser by reading messages from a server's event
 * stream. No message arrives before `getToken` is called, because that call opens the stream for
 * the token. The handlers are shared by the whole module and looked up for each message, so they
 * may also be registered later.
 */
import { getBuildSettings, randomId } from "common";
import type { PushService, RemoteMessage } from "./remoteMessages";

const TOKEN = "secret.pushToken";

const foregroundHandlers = new Set<(message: RemoteMessage) => void>();
let backgroundHandler: ((message: RemoteMessage) => Promise<void>) | undefined;

/** The sandbox simulates the push service. While the page is hidden, messages go to the background handler. */
export const pushService: PushService | undefined = {
  requestPermission: async () => true,

  async getToken() {
    // Keeping the token in `localStorage` lets the page have the same one after a reload.
    const token = localStorage.getItem(TOKEN) ?? randomId();
    localStorage.setItem(TOKEN, token);
    receive(token);
    return token;
  },

  onTokenRefresh: () => () => {},

  onMessage(handler) {
    foregroundHandlers.add(handler);
    return () => foregroundHandlers.delete(handler);
  },

  setBackgroundMessageHandler(handler) {
    backgroundHandler = handler;
  },

  getIsHeadless: async () => false,
};

function receive(token: string): void {
  const { tovrinWalletRestApiUrl } = getBuildSettings();
  new EventSource(`${tovrinWalletRestApiUrl}dev/v1/push_messages?token=${token}`).onmessage = ({ data }) => {
    const message = { data: JSON.parse(data) };
    if (document.visibilityState === "visible") {
      for (const handle of foregroundHandlers) {
        handle(message);
      }
    } else {
      void backgroundHandler?.(message);
    }
  };
}
