import {
  type Either,
  type ErrorRepositoryImpl,
  error,
  formatQuery,
  GENERAL_REST_CLIENT_ERROR,
  type JsonImpl,
  NETWORK_ERROR,
  success,
} from "../basics";
import type { Http } from "./Http";

const REST_TIMEOUT = 30_000;

export interface RestClientRoot {
  readonly configuration: { readonly values: { readonly tovrinWalletRestApiUrl: string } };
  readonly errorRepository: ErrorRepositoryImpl;
  readonly http: Http;
  readonly json: JsonImpl;
}

/** Calls the server's REST API with JSON requests and responses. */
export class RestClient {
  constructor(private readonly root: RestClientRoot) {}

  get<T>(path: string, query?: Parameters<typeof formatQuery>[0]): Promise<Either<T>> {
    const text = formatQuery(query ?? {});
    return this._request(text === "" ? path : `${path}?${text}`, { method: "GET" });
  }

  async post<T>(path: string, body: object): Promise<Either<T>> {
    const text = this.root.json.stringify(body);
    return text.success
      ? this._request(path, {
          method: "POST",
          headers: { "Content-Type": "application/json" },
          body: text.right,
        })
      : text;
  }

  private async _request<T>(path: string, init: RequestInit): Promise<Either<T>> {
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), REST_TIMEOUT);
    const url = this.root.configuration.values.tovrinWalletRestApiUrl + path;
    const answer = await this.root.http.request(url, {
      ...init,
      // Use a new connection for each request. Connections can die while a phone sleeps, and the phone would keep
      // reusing a dead one.
      headers: { ...init.headers, Connection: "close" },
      signal: limit.signal,
    });
    clearTimeout(timer);
    if (!answer.success) {
      return limit.signal.aborted
        ? error(
            this.root.errorRepository.create({
              kind: NETWORK_ERROR,
              raw: answer.left.raw,
              description: `No answer within ${REST_TIMEOUT / 1000} seconds`,
            }),
          )
        : answer;
    }
    const { response, body } = answer.right;
    const parsed = this.root.json.parse(body);
    if (response.status >= 200 && response.status < 300) {
      // Phones report truncated responses as complete, so return a network error if the response isn't valid JSON.
      return parsed.success
        ? success(parsed.right as T)
        : error(this.root.errorRepository.create({ ...parsed.left, kind: NETWORK_ERROR }));
    }
    return error(
      this.root.errorRepository.create({
        kind: GENERAL_REST_CLIENT_ERROR,
        statusCode: response.status,
        body: parsed.success ? parsed.right : undefined,
      }),
    );
  }
}
