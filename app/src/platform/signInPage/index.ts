import { formatQuery, randomId, type SpecialLocationImpl } from "common";
import { type AuthNavigationHelperImpl, type GoogleAnswer, type LocationSource, WELCOME } from "core";
import { openBrowserAsync } from "expo-web-browser";
import { observable, runInAction, when } from "mobx";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";
import { readAnswer } from "./readAnswer";

export interface BrowserRoot {
  readonly authNavigationHelper: Pick<AuthNavigationHelperImpl, "route">;
  readonly locationSource: Pick<LocationSource, "updates">;
  readonly specialLocation: Pick<SpecialLocationImpl, "getOauthRedirect" | "isSpecial">;
}

/** The first page that the user has left without its answer. */
let abandonedPage: string | undefined;

/**
 * Shows a page for signing in and gives what it answers. The user may look at the app in between, or begin again on another
 * page: the first one that leads back counts. Gives nothing once he is past the welcome screen.
 */
export async function openAuthSession(
  root: BrowserRoot,
  url: string,
  state: string,
): Promise<Record<string, string> | undefined> {
  // A page in the app's own task closes once it has led back, but also when the user returns by the app's icon, as after
  // looking up a code. So the next one lies in the task of the library's proxy, which Android shows as it was left. That task
  // holds one page: another provider's never goes there.
  const [page] = url.split("?");
  await openBrowserAsync(url, { createTask: page === abandonedPage });
  abandonedPage ??= page;
  const answer = observable.box<Record<string, string> | undefined>(undefined, { deep: false });
  const stop = root.locationSource.updates.listen((link) =>
    runInAction(() => answer.set(answer.get() ?? readAnswer(root.specialLocation, link, state))),
  );
  await when(() => answer.get() !== undefined || root.authNavigationHelper.route?.kind !== WELCOME);
  stop();
  abandonedPage = undefined;
  return answer.get();
}

/** Shows the server's page for a provider and waits until it has led the user back. */
export async function openSignInPage(
  root: SignInPageRoot & BrowserRoot,
  provider: "google" | "apple",
  state = randomId(),
): Promise<GoogleAnswer> {
  const redirect_uri = root.specialLocation.getOauthRedirect();
  const url = `${getSignInPageUrl(root, provider)}?${formatQuery({ redirect_uri, state })}`;
  const answer = await openAuthSession(root, url, state);
  return answer ? { type: "success", idToken: answer.id_token } : { type: "dismiss" };
}
