import { formatQuery, randomId, type SpecialLocationImpl } from "common";
import { type AuthNavigationHelperImpl, type GoogleAnswer, type LocationSource, WELCOME } from "core";
import { openBrowserAsync } from "expo-web-browser";
import { observable, runInAction, when } from "mobx";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";
import { readSignInAnswer } from "./readSignInAnswer";

export interface BrowserRoot {
  readonly authNavigationHelper: Pick<AuthNavigationHelperImpl, "route">;
  readonly locationSource: Pick<LocationSource, "updates">;
  readonly specialLocation: Pick<SpecialLocationImpl, "getOauthRedirect" | "isSpecial">;
}

/** The URL of the first sign-in page that was opened and hasn't returned an answer yet. */
let abandonedPage: string | undefined;

/**
 * Opens a sign-in page and waits for its answer, even if the user returns to the app and opens another page. Returns
 * `undefined` once the user has left the welcome screen, for example because the other page has answered first.
 */
export async function openAuthSession(
  root: BrowserRoot,
  url: string,
  state: string,
): Promise<Record<string, string> | undefined> {
  // Open the page in the app's own Android task first, because Android then closes it when the sign-in returns to the
  // app. But Android also closes it when the user taps the app's icon, for example after looking up a code in another
  // app. If the user then opens the same page again, open it in a separate task, where it stays open. That task only
  // has room for one page, so don't open another provider's page there.
  const [page] = url.split("?");
  await openBrowserAsync(url, { createTask: page === abandonedPage });
  abandonedPage ??= page;
  const answer = observable.box<Record<string, string> | undefined>(undefined, { deep: false });
  const stop = root.locationSource.updates.listen((link) =>
    runInAction(() => answer.set(answer.get() ?? readSignInAnswer(root.specialLocation, link, state))),
  );
  await when(() => answer.get() !== undefined || root.authNavigationHelper.route?.kind !== WELCOME);
  stop();
  abandonedPage = undefined;
  return answer.get();
}

/** Opens our server's sign-in page for Google or Apple, and waits for its answer. */
export async function openServerSignInPage(
  root: SignInPageRoot & BrowserRoot,
  provider: "google" | "apple",
  state = randomId(),
): Promise<GoogleAnswer> {
  const redirect_uri = root.specialLocation.getOauthRedirect();
  const url = `${getSignInPageUrl(root, provider)}?${formatQuery({ redirect_uri, state })}`;
  const answer = await openAuthSession(root, url, state);
  return answer ? { type: "success", idToken: answer.id_token } : { type: "dismiss" };
}
