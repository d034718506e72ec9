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

/**
 * The URL of the sign-in page that hasn't returned an answer yet. If there are several, this is the one that was opened
 * first.
 */
let abandonedPage: string | undefined;

/**
 * Opens a sign-in page and waits for its answer. The user can return to the app and open another sign-in page in the
 * meantime. Returns `undefined` once the user has left the welcome screen, for example because they have signed in on
 * the other page.
 */
export async function openAuthSession(
  root: BrowserRoot,
  url: string,
  state: string,
): Promise<Record<string, string> | undefined> {
  // First open the page in the app's own Android task. There, Android closes the page when the sign-in returns to the
  // app. But it also closes the page if the user taps the app's icon, for example after looking up a code in another
  // app. If the user then opens the same page again, use a separate task, where the page stays open. That task only has
  // room for one page, so don't use it for another provider's page.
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
