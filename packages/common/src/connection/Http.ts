import {
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  increment,
  NETWORK_ERROR,
  RouterImpl,
  success,
} from "../basics";

export const REQUEST: unique symbol = Symbol("REQUEST");
export const RESPONSE: unique symbol = Symbol("RESPONSE");
export const RESPONSE_BODY: unique symbol = Symbol("RESPONSE_BODY");
export const NEW_WEB_SOCKET: unique symbol = Symbol("NEW_WEB_SOCKET");

/** All events of one request or socket have the same `correlationId`. */
export type HttpEvents = {
  [REQUEST]: [{ correlationId: number; input: string; init?: RequestInit }];
  [RESPONSE]: [{ correlationId: number; response: Response }];
  [RESPONSE_BODY]: [{ correlationId: number; responseBody: string }];
  [NEW_WEB_SOCKET]: [{ correlationId: number; socket: WebSocket; uri: string }];
};

export interface Http {
  readonly io: RouterImpl<HttpEvents>;
  request(input: string, init?: RequestInit): Promise<Either<{ response: Response; body: string }>>;
  createWebSocket(url: string): Either<WebSocket>;
}

interface HttpRoot {
  readonly errorRepository: ErrorRepositoryImpl;
}

class HttpImpl implements Http {
  readonly io = new RouterImpl<HttpEvents>();
  private readonly _nextId = increment();

  constructor(private readonly root: HttpRoot) {}

  async request(input: string, init?: RequestInit): Promise<Either<{ response: Response; body: string }>> {
    const correlationId = this._nextId();
    this.io.send(REQUEST, { correlationId, input, init });
    try {
      const response = await fetch(input, init);
      this.io.send(RESPONSE, { correlationId, response });
      const body = await response.text();
      this.io.send(RESPONSE_BODY, { correlationId, responseBody: body });
      return success({ response, body });
    } catch (thrown) {
      return this._fail(thrown);
    }
  }

  createWebSocket(url: string): Either<WebSocket> {
    try {
      // Reject unsupported schemes here. On Android, the `WebSocket` constructor accepts them, but then the app
      // crashes.
      if (!["ws:", "wss:"].includes(new URL(url).protocol)) {
        throw new SyntaxError(`Invalid WebSocket URL: ${url}`);
      }
      const socket = new WebSocket(url);
      this.io.send(NEW_WEB_SOCKET, { correlationId: this._nextId(), socket, uri: url });
      return success(socket);
    } catch (thrown) {
      return this._fail(thrown);
    }
  }

  /**
   * Returns a network error with the message of the thrown error as its description. The sign-in needs the description
   * to distinguish a wrong device clock from a missing network connection.
   */
  private _fail(thrown: unknown): Either<never> {
    return error(
      this.root.errorRepository.create({
        kind: NETWORK_ERROR,
        raw: thrown,
        description: getErrorMessage(thrown),
      }),
    );
  }
}

export class HttpFactory {
  constructor(private readonly root: HttpRoot) {}

  create(): Http {
    return new HttpImpl(this.root);
  }
}
