import type { JsonRpcErrorBody, JsonRpcMethod, JsonRpcParams, JsonRpcResult, ServerEvent } from "api";
import type { Sandbox } from "../Sandbox";

/** The error of a rejected call. */
export class JsonRpcCallError extends Error {
  readonly code: number;
  readonly data?: Record<string, unknown>;

  constructor({ code, message, data }: JsonRpcErrorBody) {
    super(message);
    this.code = code;
    this.data = data;
  }
}

/** A minimal app that calls methods and collects what the server sends. */
export class TestClient {
  /** Events and answered methods, in the order in which they arrived. */
  readonly log: string[] = [];
  readonly events: ServerEvent[] = [];
  readonly frames: Record<string, unknown>[] = [];
  isClosed = false;
  private lastId = 0;
  private readonly waiting = new Map<
    unknown,
    { method: string; settle: (frame: Record<string, unknown>) => void }
  >();

  constructor(private readonly send: (frame: string) => void) {}

  call<M extends JsonRpcMethod>(
    method: M,
    ...[params]: undefined extends JsonRpcParams<M> ? [] : [JsonRpcParams<M>]
  ): Promise<JsonRpcResult<M>> {
    this.lastId += 1;
    const id = this.lastId;
    return new Promise((resolve, reject) => {
      this.waiting.set(id, {
        method,
        settle: ({ result, error }) =>
          error
            ? reject(new JsonRpcCallError(error as JsonRpcErrorBody))
            : resolve(result as JsonRpcResult<M>),
      });
      this.send(JSON.stringify({ jsonrpc: "2.0", method, params, id }));
    });
  }

  /** Returns the types of all events since the previous call of this function. */
  async takeEvents(): Promise<string[]> {
    await waitForMessages();
    return this.events.splice(0).map(({ type }) => type);
  }

  receive(text: string): void {
    const frame = JSON.parse(text);
    this.frames.push(frame);
    if (frame.method === "event") {
      const event = frame.params as ServerEvent;
      this.events.push(event);
      this.log.push(event.type);
    }
    const call = this.waiting.get(frame.id);
    if (call) {
      this.log.push(call.method);
      call.settle(frame);
    }
  }
}

/** Waits until all messages within this process have arrived. */
export function waitForMessages(): Promise<void> {
  return new Promise((resolve) => setImmediate(resolve));
}

export async function connect(sandbox: Sandbox): Promise<TestClient> {
  const socket = sandbox.connect();
  const client = new TestClient((frame) => socket.send(frame));
  socket.onmessage = ({ data }) => client.receive(data);
  socket.onclose = () => {
    client.isClosed = true;
  };
  await waitForMessages();
  return client;
}

/** Returns a client that is signed in as this user. An unknown name creates a new user. */
export async function signIn(
  sandbox: Sandbox,
  account = "user-1",
  deviceId = "phone-1",
): Promise<TestClient> {
  const client = await connect(sandbox);
  const { access_token } = sandbox.control.tokens({ account, device_id: deviceId });
  await client.call("accounts.auth", { token: access_token });
  return client;
}
