import type { JsonRpcErrorBody, ServerNotifications } from "api";
import { type Disposer, type Either, error, NETWORK_ERROR, TUNNEL_INCOMING_MESSAGE } from "common";
import { readEvent } from "../answers";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";
import { isRequest, type JsonRpcId, type JsonRpcRequest } from "../jsonRpcMessages";

export interface JsonRpcResponder {
  respond(answer: Either<unknown, JsonRpcErrorBody>): Promise<Either>;
}

/**
 * The handler that was registered last is called first, and `next` calls the one before it. For notifications,
 * `responder` and `id` are `undefined`.
 */
export type JsonRpcHandler<P = unknown> = (
  params: P,
  responder: JsonRpcResponder | undefined,
  next: () => void,
  id: JsonRpcId | undefined,
) => unknown;

/** Passes requests and notifications from the server on to the services and screens that have registered for them. */
export class JsonRpcServerService {
  /**
   * The handlers of each method. Each registration has its own symbol, so that the disposer of an old registration
   * doesn't remove a handler that has been registered again.
   */
  private readonly _handlers = new Map<string, Map<JsonRpcHandler, symbol>>();

  constructor(private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io" | "getId" | "send">) {}

  subscribe(): Disposer {
    return this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => {
      if (isRequest(message)) {
        this._receive(message);
      }
    });
  }

  notification<M extends keyof ServerNotifications>(
    method: M,
    handler: JsonRpcHandler<ServerNotifications[M]>,
  ): Disposer {
    return this._register(method, handler as JsonRpcHandler);
  }

  call(method: string, handler: JsonRpcHandler): Disposer {
    return this._register(method, handler);
  }

  reset(): void {
    this._handlers.clear();
  }

  private _register(method: string, handler: JsonRpcHandler): Disposer {
    const registration = Symbol(method);
    const handlers = this._handlers.get(method) ?? new Map<JsonRpcHandler, symbol>();
    this._handlers.set(method, handlers.set(handler, registration));
    return () => {
      if (handlers.get(handler) === registration) {
        handlers.delete(handler);
      }
    };
  }

  private _receive(request: JsonRpcRequest): void {
    if (request.method !== "event") {
      this._dispatch(request);
      return;
    }
    const event = readEvent(request.params);
    if (event) {
      this._dispatch({ ...request, params: event });
    }
  }

  private _dispatch(request: JsonRpcRequest): void {
    const handlers = [...(this._handlers.get(request.method)?.keys() ?? [])];
    const responder = this._createResponder(request);
    const callAt = (index: number): void => {
      handlers[index]?.(request.params, responder, () => callAt(index - 1), request.id);
    };
    callAt(handlers.length - 1);
  }

  private _createResponder({ id }: JsonRpcRequest): JsonRpcResponder | undefined {
    if (id === undefined) {
      return undefined;
    }
    const connectionId = this._tunnel.getId();
    return {
      respond: async (answer) => {
        if (this._tunnel.getId() !== connectionId) {
          return error({ kind: NETWORK_ERROR });
        }
        return this._tunnel.send(
          answer.success
            ? { jsonrpc: "2.0", result: answer.right, id }
            : { jsonrpc: "2.0", error: answer.left, id },
        );
      },
    };
  }
}
