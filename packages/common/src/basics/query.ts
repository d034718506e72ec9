type QueryValue = string | number | boolean | null | undefined;

/** Formats parameters as "a=1&b=2". The key of a list is repeated for each item, and absent values are left out. */
export function formatQuery(table: Readonly<Record<string, QueryValue | readonly QueryValue[]>>): string {
  return Object.entries(table)
    .flatMap(([key, value]) => [value].flat().map((item) => [key, item] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join("&");
}

/** Parses "a=1&b=2", with or without a leading "?". If a key is repeated, the first value wins. */
export function parseQuery(text: string): Record<string, string> {
  const pairs = text
    .replace(/^\?/, "")
    .split("&")
    .filter((pair) => pair !== "")
    .map((pair) => {
      const [, key = "", value = ""] = /^([^=]*)=?(.*)$/s.exec(pair) ?? [];
      return [decodePercentEncoding(key), decodePercentEncoding(value)];
    });
  return Object.fromEntries(pairs.reverse());
}

/** Decodes percent-encoding and keeps malformed sequences as they are. */
export function decodePercentEncoding(text: string): string {
  return text.replace(/(?:%[\da-f]{2})+/gi, (encoded) => {
    try {
      return decodeURIComponent(encoded);
    } catch {
      return encoded;
    }
  });
}
