/*
 * Checks which parts of a value get masked and which stay, with a table of inputs and expected
 * results that all go through the same three steps. A separate test runs the masking on a very
 * long text.
 */
import { expect, it } from "vitest";
import { maskSecrets } from "./maskSecrets";

// Each row holds a title, the input and the expected result. In the row with truncated JSON, the
// result has a closing quotation mark that the input lacks, because the mask is written with a
// quotation mark on both sides.
it.each<[string, unknown, unknown]>([
  [
    "secret members of any type, at any depth and in lists",
    {
      params: [{ token: "LEAK", pin: 1234, old_pin: "LEAK", items: [{ deviceToken: ["LEAK"] }] }],
      id_token: null,
      message: "stays",
    },
    {
      params: [{ token: "***", pin: "***", old_pin: "***", items: [{ deviceToken: "***" }] }],
      id_token: "***",
      message: "stays",
    },
  ],
  [
    "one-time codes and signatures, but not the codes of errors",
    { code: "123456", biometry_signature: "LEAK", error: { code: "pin_invalid" } },
    { code: "***", biometry_signature: "***", error: { code: "pin_invalid" } },
  ],
  [
    "only secrets, not members with similar names",
    { tokenType: "a", pinned: true, secretary: "b", code: "GBP", tokens: 3, text: '{"name":"Bitcoin"}' },
    { tokenType: "a", pinned: true, secretary: "b", code: "GBP", tokens: 3, text: '{"name":"Bitcoin"}' },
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
])("masks %s", (_title, value, masked) => {
  // Taken before the call, so that the last check fails if masking changes its argument instead of
  // a copy.
  const before = structuredClone(value);
  expect(maskSecrets(value)).toEqual(masked);
  expect(value).toEqual(before);
});

it("masks secrets quickly, even in a text that was designed to slow the search down", () => {
  // Repeats five characters 100,000 times before the only secret. A search that scanned the rest
  // of the text again from each brace would take time that grows with the square of the length.
  const text = `${'{"a":'.repeat(100_000)}"token":"LEAK"`;
  expect(maskSecrets(text)).toBe(text.replace("LEAK", "***"));
});
