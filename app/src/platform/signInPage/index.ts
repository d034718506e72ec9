import {
  APP_WINDOW_ACTIVE,
  type AppWindowEvents,
  batchDisposers,
  formatQuery,
  type RouterImpl,
  randomId,
  type SpecialLocationImpl,
} from "common";
import { type AuthNavigationHelperImpl, type GoogleAnswer, type LocationSource, WELCOME } from "core";
import { openBrowserAsync } from "expo-web-browser";
import { when } from "mobx";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";
import { readAnswer } from "./readAnswer";

export interface BrowserRoot {
  readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
  readonly authNavigationHelper: Pick<AuthNavigationHelperImpl, "route">;
  readonly locationSource: Pick<LocationSource, "updates">;
  readonly specialLocation: Pick<SpecialLocationImpl, "getOauthRedirect" | "isSpecial">;
}

/** The first page from which the user has come back without its answer. */
let leftPage: string | undefined;

/**
 * Shows a page for signing in and gives what it answers. The user may look at the app in between, or begin again on another
 * page: the first one that leads back counts. Gives nothing once he is past the welcome screen.
 */
export async function askInBrowser(
  root: BrowserRoot,
  url: string,
  state: string,
): Promise<Record<string, string> | undefined> {
  // In the app's own task the page goes once it has led back, but also as soon as the app's icon is pressed, as by who has looked
  // up his code. The next one lies in the task of the library's proxy, which Android brings to the front as it was left: never for
  // another provider, whose user would find the page of this one there.
  const [page] = url.split("?");
  await openBrowserAsync(url, { createTask: page === leftPage });
  let stop = () => {};
  const answer = await new Promise<Record<string, string> | undefined>((resolve) => {
    stop = batchDisposers(
      root.locationSource.updates.listen((link) => {
        const answer = readAnswer(root.specialLocation, link, state);
        if (answer) {
          resolve(answer);
        }
      }),
      root.appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        leftPage ??= page;
      }),
      when(
        () => root.authNavigationHelper.route?.kind !== WELCOME,
        () => resolve(undefined),
      ),
    );
  });
  stop();
  leftPage = undefined;
  return answer;
}

/** Shows the server's page for a provider and waits until it has led the user back. */
export async function openSignInPage(
  root: SignInPageRoot & BrowserRoot,
  provider: "google" | "apple",
  state = randomId(),
): Promise<GoogleAnswer> {
  const redirect_uri = root.specialLocation.getOauthRedirect();
  const url = `${getSignInPageUrl(root, provider)}?${formatQuery({ redirect_uri, state })}`;
  const answer = await askInBrowser(root, url, state);
  return answer ? { type: "success", idToken: answer.id_token } : { type: "dismiss" };
}
