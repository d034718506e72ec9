import { decodePercentEncoding } from "../basics";

/** The values of each query parameter, in order of appearance. `null` stands for a parameter without "=". */
export type PathParams = Record<string, (string | null)[]>;

/** The path of a screen with its parameters, such as "wallet/1?c=BTC". */
export class PathImpl {
  readonly pathname: string[];
  readonly params?: PathParams;

  constructor(
    segments: readonly (string | undefined)[],
    params: Readonly<Record<string, string | null | undefined | readonly (string | null)[]>> = {},
  ) {
    this.pathname = segments.filter((segment) => segment !== undefined);
    const entries = Object.entries(params)
      .map(([key, value]) => [key, value === undefined ? [] : [value].flat()] as const)
      .filter(([, values]) => values.length > 0);
    this.params = entries.length > 0 ? Object.fromEntries(entries) : undefined;
  }

  /** Accepts any text and never throws, because links come from outside the app. */
  static parse(text: string): PathImpl {
    const queryStart = text.indexOf("?");
    const pathname = queryStart < 0 ? text : text.slice(0, queryStart);
    return new PathImpl(
      pathname.replace(/^\//, "").split("/").map(decodePercentEncoding),
      queryStart < 0 ? undefined : parseParams(text.slice(queryStart + 1)),
    );
  }

  toString(): string {
    const pathname = this.pathname.map(encode).join("/");
    const query = Object.entries(this.params ?? {})
      .flatMap(([key, values]) =>
        values.map((value) => (value === null ? encode(key) : `${encode(key)}=${encode(value)}`)),
      )
      .join("&");
    // If the first segment is empty, start with an extra "/", because `parse` drops one "/".
    return (this.pathname[0] === "" ? "/" : "") + pathname + (query && `?${query}`);
  }
}

/** A path that is parsed on first access, and always keeps its original text. */
export class LazyPathImpl {
  private _path?: PathImpl;

  constructor(private readonly _text: string) {}

  get pathname(): string[] {
    return this._parse().pathname;
  }

  get params(): PathParams | undefined {
    return this._parse().params;
  }

  toString(): string {
    return this._text;
  }

  private _parse(): PathImpl {
    this._path ??= PathImpl.parse(this._text);
    return this._path;
  }
}

export type Path = PathImpl | LazyPathImpl;

const CHAIN_KEY = "chain";

/**
 * Returns `path` with an additional parameter that contains `below`, the path of the screen that the back button opens.
 */
export function pushPathToChain(path: Path, below: Path): Path {
  return new PathImpl(path.pathname, { ...path.params, [CHAIN_KEY]: below.toString() });
}

export function popPathFromChain(path: Path): Path | undefined {
  const text = path.params?.[CHAIN_KEY]?.[0];
  return typeof text === "string" ? new LazyPathImpl(text) : undefined;
}

function parseParams(query: string): PathParams {
  const params = new Map<string, (string | null)[]>();
  for (const pair of query.split("&")) {
    if (pair !== "") {
      const keyEnd = pair.indexOf("=");
      const key = decodePercentEncoding(keyEnd < 0 ? pair : pair.slice(0, keyEnd));
      const value = keyEnd < 0 ? null : decodePercentEncoding(pair.slice(keyEnd + 1));
      const values = params.get(key);
      if (values) {
        values.push(value);
      } else {
        params.set(key, [value]);
      }
    }
  }
  return Object.fromEntries(params);
}

function encode(text: string): string {
  // Replace incomplete surrogate pairs, which truncated text can end with. Otherwise, `encodeURIComponent` would throw.
  return encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, "\ufffd"));
}
