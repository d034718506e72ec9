/*
 * Listens to the HTTP events for requests, responses and response bodies, and writes a separate
 * record for each. The correlation ID at the start of every record ties them together, since
 * records of parallel requests can be interleaved. The contents built here hold the raw text.
 * Secrets are masked later, by the log that receives them.
 */
import { batchDisposers, type Disposer, type Http, REQUEST, RESPONSE, RESPONSE_BODY } from "common";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";

export class FetchRequestLogContent implements LogContent {
  constructor(
    private readonly _correlationId: number,
    private readonly _input: string,
    private readonly _init?: RequestInit,
  ) {}

  get body(): string {
    // `fetch` uses GET if no method is given, so the log shows the same.
    const { method = "GET", body } = this._init ?? {};
    const firstLine = `#${this._correlationId} ${method} ${this._input}`;
    // Only text bodies are logged. A `FormData` body, such as a file upload, leaves just the first
    // line, for example "#2 POST /b".
    return typeof body === "string" && body !== "" ? `${firstLine}\n${body}` : firstLine;
  }
}

export class FetchResponseLogContent implements LogContent {
  constructor(
    private readonly _correlationId: number,
    private readonly _response: Pick<Response, "status" | "statusText">,
  ) {}

  get body(): string {
    // An empty status text leaves a space at the end, as in "#2 204 ".
    return `#${this._correlationId} ${this._response.status} ${this._response.statusText}`;
  }
}

export class FetchResponseBodyLogContent implements LogContent {
  constructor(
    private readonly _correlationId: number,
    private readonly _responseBody: string,
  ) {}

  get body(): string {
    // The body follows the number on the same line, unlike a request body, which starts on a new
    // line.
    return `#${this._correlationId} ${this._responseBody}`;
  }
}

/** Writes HTTP traffic to the debug log. All records of a request have the same number. */
export class FetchLogBridgeService {
  constructor(
    private readonly root: {
      readonly http: Pick<Http, "io">;
      readonly log: Pick<LogProviderService, "write">;
    },
  ) {}

  subscribe(): Disposer {
    const { http, log } = this.root;
    return batchDisposers(
      http.io.listen(REQUEST, ({ correlationId, input, init }) =>
        log.write(new FetchRequestLogContent(correlationId, input, init)),
      ),
      http.io.listen(RESPONSE, ({ correlationId, response }) =>
        log.write(new FetchResponseLogContent(correlationId, response)),
      ),
      http.io.listen(RESPONSE_BODY, ({ correlationId, responseBody }) =>
        log.write(new FetchResponseBodyLogContent(correlationId, responseBody)),
      ),
    );
  }
}
