import { decodeLoosely } from "../basics";

/** By key, in order of appearance. `null` is a key without "=". */
export type PathParams = Record<string, (string | null)[]>;

/** A place in the app as text: "wallet/1?c=BTC". */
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

  /** Reads any text: links are written by others. */
  static parse(text: string): PathImpl {
    const queryStart = text.indexOf("?");
    const pathname = queryStart < 0 ? text : text.slice(0, queryStart);
    return new PathImpl(
      pathname.replace(/^\//, "").split("/").map(decodeLoosely),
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
    // The reader drops one leading "/", so an empty first segment needs one more.
    return (this.pathname[0] === "" ? "/" : "") + pathname + (query && `?${query}`);
  }
}

/** A path that is read when someone first looks into it, and stays the very text that it was. */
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

/** Lets a path bring along the path of what lies below its screen. */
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
      const key = decodeLoosely(keyEnd < 0 ? pair : pair.slice(0, keyEnd));
      const value = keyEnd < 0 ? null : decodeLoosely(pair.slice(keyEnd + 1));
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
  // Half of a character, as a cut text may end in, would make `encodeURIComponent` throw.
  return encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, "\ufffd"));
}
