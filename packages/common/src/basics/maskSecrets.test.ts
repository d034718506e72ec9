import { expect, it } from "vitest";
import { maskSecrets } from "./maskSecrets";

it.each<[string, unknown, unknown]>([
  [
    "secret members of any type, at any depth and in lists",
    {
      params: [{ token: "LEAK", pin: 1234, old_pin: "LEAK", items: [{ deviceToken: ["LEAK"] }] }],
      payload: { a: "LEAK" },
      id_token: null,
      message: "stays",
    },
    {
      params: [{ token: "***", pin: "***", old_pin: "***", items: [{ deviceToken: "***" }] }],
      payload: "***",
      id_token: "***",
      message: "stays",
    },
  ],
  [
    "one-time codes, but not the codes of errors",
    [
      { code: "LEAK", utc_2fa: "now" },
      { multi_factor_token: "LEAK", code: "LEAK" },
      { error: { code: 2009 } },
    ],
    [{ code: "***", utc_2fa: "now" }, { multi_factor_token: "***", code: "***" }, { error: { code: 2009 } }],
  ],
  [
    "personal data and identity documents",
    [
      { filedata: "LEAK", document_type: "passport", filename: "LEAK.jpg" },
      { id: "1", delete_files: ["LEAK.jpg"] },
      { items: [{ id: "1", status: "uploaded", files: [{ name: "LEAK.jpg" }] }] },
      { id: "2", type: "personal", data: { first_name: "LEAK" } },
      { type: "address", data: { country: "LEAK" } },
      { type: "other", data: "stays" },
      { name: "LEAK", email: "LEAK@a.example", telegram_username: "LEAK", base_fiat: "USD" },
      { method: "accounts.update", params: { name: "LEAK" } },
    ],
    [
      { filedata: "***", document_type: "passport", filename: "***" },
      { id: "1", delete_files: "***" },
      { items: [{ id: "1", status: "uploaded", files: "***" }] },
      { id: "2", type: "personal", data: "***" },
      { type: "address", data: "***" },
      { type: "other", data: "stays" },
      { name: "***", email: "***", telegram_username: "***", base_fiat: "USD" },
      { method: "accounts.update", params: { name: "***" } },
    ],
  ],
  [
    "only secrets, not members with similar names",
    { tokenType: "a", pinned: true, secretary: "b", code: "GBP", tokens: 3, filename: "app.js" },
    { tokenType: "a", pinned: true, secretary: "b", code: "GBP", tokens: 3, filename: "app.js" },
  ],
  [
    "secrets in nested JSON strings",
    { message: JSON.stringify({ body: JSON.stringify({ secret: 'LEAK"LEAK', kept: 1 }) }) },
    { message: JSON.stringify({ body: JSON.stringify({ secret: "***", kept: 1 }) }) },
  ],
  [
    "secrets in JSON that is surrounded by text, even if its strings contain braces",
    'method[a.b]: {"note":"}{","token":"LEAK","n":1} timeout {error}',
    'method[a.b]: {"note":"}{","token":"***","n":1} timeout {error}',
  ],
  ["secrets in truncated JSON", '{"a":1,"token":"LEAK', '{"a":1,"token":"***"'],
  [
    "secrets in escaped JSON in source code",
    'body = "{\\"pin\\":\\"LEAK\\\\\\"LEAK\\",\\"a\\":1}"',
    'body = "{\\"pin\\":\\"***\\",\\"a\\":1}"',
  ],
  [
    "secrets in URL parameters",
    "GET https://host/reports?token=LEAK.LEAK-LEAK&account_id=7#id_token=LEAK",
    "GET https://host/reports?token=***&account_id=7#id_token=***",
  ],
  [
    "the one-time code in a form body",
    "code=123456&utc_2fa=now&lang=en code=7",
    "code=***&utc_2fa=now&lang=en code=7",
  ],
  [
    "secrets in a URL inside another URL",
    `app://open?link=${encodeURIComponent(`https://host/?next=${encodeURIComponent("/?access_token=LEAK&a=1")}`)}&b=%zz`,
    `app://open?link=${encodeURIComponent(`https://host/?next=${encodeURIComponent("/?access_token=***&a=1")}`)}&b=%zz`,
  ],
  [
    "the key of an authenticator app in a path, even inside another path",
    {
      _text: "com.tovrinwallet://enable2fa?s=LEAK&onEnabled=2faSecret%3Fa%3D1%26c%3DLEAK",
      other: "wallet/1?c=BTC",
    },
    {
      _text: "com.tovrinwallet://enable2fa?s=***&onEnabled=2faSecret%3Fa%3D1%26c%3D***",
      other: "wallet/1?c=BTC",
    },
  ],
  [
    "secrets in the answer of a sign-in provider",
    "com.tovrinwallet:/oauthredirect?code=LEAK&state=1 https://host/#tgAuthResult=LEAK",
    "com.tovrinwallet:/oauthredirect?code=***&state=1 https://host/#tgAuthResult=***",
  ],
  [
    "secrets in the JSON of a URL parameter",
    `data=${encodeURIComponent('{"code_2fa":"LEAK"}')}`,
    `data=${encodeURIComponent('{"code_2fa":"***"}')}`,
  ],
])("masks %s", (_title, value, masked) => {
  const before = structuredClone(value);
  expect(maskSecrets(value)).toEqual(masked);
  expect(value).toEqual(before);
});

it("converts errors and circular references to plain data", () => {
  const shared = { secret: "LEAK" };
  const value: Record<string, unknown> = { first: shared, second: shared, at: new Date(0) };
  value.self = value;
  value.error = new Error("refused ?token=LEAK", { cause: shared });
  expect(JSON.parse(JSON.stringify(maskSecrets(value)))).toEqual({
    first: { secret: "***" },
    second: { secret: "***" },
    at: "1970-01-01T00:00:00.000Z",
    self: "[circular]",
    error: { name: "Error", message: "refused ?token=***", cause: { secret: "***" } },
  });
});

it("masks secrets quickly, even in a text that was designed to slow the search down", () => {
  const text = `${'{"a":'.repeat(100_000)}"token":"LEAK"`;
  expect(maskSecrets(text)).toBe(text.replace("LEAK", "***"));
});
