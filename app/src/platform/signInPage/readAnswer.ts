import { parseQuery, type SpecialLocationImpl } from "common";

/**
 * What a page for signing in answers by the link that leads back. Any app can send such a link: only the one with our
 * `state` counts.
 */
export function readAnswer(
  specialLocation: Pick<SpecialLocationImpl, "isSpecial">,
  link: string,
  state: string,
): Record<string, string> | undefined {
  const answer = parseQuery(link.split(/[?#]/).slice(1).join("&"));
  return specialLocation.isSpecial(link) && answer.state === state ? answer : undefined;
}
