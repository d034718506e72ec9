import { parseQuery, type SpecialLocationImpl } from "common";

/**
 * Reads the answer of a sign-in page from the link that returns to the app. Any app can send such a link, so only
 * accept a link that contains our `state`.
 */
export function readSignInAnswer(
  specialLocation: Pick<SpecialLocationImpl, "isSpecial">,
  link: string,
  state: string,
): Record<string, string> | undefined {
  const answer = parseQuery(link.split(/[?#]/).slice(1).join("&"));
  return specialLocation.isSpecial(link) && answer.state === state ? answer : undefined;
}
