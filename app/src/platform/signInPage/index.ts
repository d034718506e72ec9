import { formatQuery, parseQuery, randomId, type SpecialLocationImpl } from "common";
import type { GoogleAnswer } from "core";
import { openAuthSessionAsync } from "expo-web-browser";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";

/** In a task of its own Android would bring a page that the user has left back to the front, in place of the next. */
export const IN_THIS_TASK = { createTask: false };

/** Shows the server's page for a provider and waits until it has led the user back. */
export async function openSignInPage(
  root: SignInPageRoot & { readonly specialLocation: Pick<SpecialLocationImpl, "getOauthRedirect"> },
  provider: "google" | "apple",
): Promise<GoogleAnswer> {
  const redirect_uri = root.specialLocation.getOauthRedirect();
  const state = randomId();
  const url = `${getSignInPageUrl(root, provider)}?${formatQuery({ redirect_uri, state })}`;
  const result = await openAuthSessionAsync(url, redirect_uri, IN_THIS_TASK);
  if (result.type !== "success") {
    return { type: result.type };
  }
  const answer = parseQuery(result.url.split("#")[1] ?? "");
  // Any app can open this one with a token of its own.
  if (answer.state !== state) {
    throw new Error("The answer belongs to another sign-in");
  }
  return { type: "success", idToken: answer.id_token };
}
