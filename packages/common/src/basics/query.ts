type QueryValue = string | number | boolean | null | undefined;

/** Writes "a=1&b=2". A list repeats its key; absent values are left out. */
export function formatQuery(table: Readonly<Record<string, QueryValue | readonly QueryValue[]>>): string {
  return Object.entries(table)
    .flatMap(([key, value]) => [value].flat().map((item) => [key, item] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join("&");
}

/** Reads "a=1&b=2", with or without "?". Of a repeated key the first value counts. */
export function parseQuery(text: string): Record<string, string> {
  const pairs = text
    .replace(/^\?/, "")
    .split("&")
    .filter((pair) => pair !== "")
    .map((pair) => {
      const [, key = "", value = ""] = /^([^=]*)=?(.*)$/s.exec(pair) ?? [];
      return [decodeLoosely(key), decodeLoosely(value)];
    });
  return Object.fromEntries(pairs.reverse());
}

/** Undoes percent-encoding. What is malformed stays as it stands. */
export function decodeLoosely(text: string): string {
  return text.replace(/(?:%[\da-f]{2})+/gi, (encoded) => {
    try {
      return decodeURIComponent(encoded);
    } catch {
      return encoded;
    }
  });
}
