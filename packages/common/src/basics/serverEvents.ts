/*
 * Subscribes a handler to one type of server event. All types arrive through the same "event"
 * notification, so a listener compares the type itself, and passes the event on whether or not it
 * matched.
 */
import type { ServerEvent, ServerNotifications } from "api";
import type { Disposer } from "./disposers";
import { reportUnexpectedError } from "./unexpectedErrors";

export interface ServerNotificationSource {
  notification<M extends keyof ServerNotifications>(
    method: M,
    handler: (params: ServerNotifications[M], responder: unknown, next: () => void) => void,
  ): Disposer;
}

export type ServerEventData<T extends ServerEvent["type"]> = Extract<ServerEvent, { type: T }>["data"];

export function listenToServerEvent<T extends ServerEvent["type"]>(
  root: { readonly tovrinWalletJsonRpcServer: ServerNotificationSource },
  type: T,
  handler: (data: ServerEventData<T>) => void,
): Disposer {
  return root.tovrinWalletJsonRpcServer.notification("event", (event, _responder, next) => {
    if (event.type === type) {
      // Catch errors of the handler here. Otherwise `next` wouldn't run, and the remaining
      // handlers would miss the event.
      try {
        handler(event.data as ServerEventData<T>);
      } catch (thrown) {
        reportUnexpectedError(thrown);
      }
    }
    // Pass the event on to the next handler. Handlers are called in reverse order of registration.
    next();
  });
}
