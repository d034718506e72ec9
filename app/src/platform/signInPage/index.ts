import { batchDisposers, formatQuery, randomId, type SpecialLocationImpl } from "common";
import { type AuthNavigationHelperImpl, type GoogleAnswer, type LocationSource, WELCOME } from "core";
import { openBrowserAsync } from "expo-web-browser";
import { when } from "mobx";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";
import { readAnswer } from "./readAnswer";

export interface BrowserRoot {
  readonly authNavigationHelper: Pick<AuthNavigationHelperImpl, "route">;
  readonly locationSource: Pick<LocationSource, "updates">;
  readonly specialLocation: Pick<SpecialLocationImpl, "getOauthRedirect" | "isSpecial">;
}

/**
 * Shows a page for signing in and gives what it answers. The user may look at the app in between, or begin again on another
 * page: the first one that leads back counts. Gives nothing once he is past the welcome screen.
 */
export async function askInBrowser(
  root: BrowserRoot,
  url: string,
  state: string,
): Promise<Record<string, string> | undefined> {
  // In the app's own task the page goes once it has led back. In that of the library's proxy Android would bring one that the
  // user has left to the front, in place of the next.
  await openBrowserAsync(url, { createTask: false });
  let stop = () => {};
  const answer = await new Promise<Record<string, string> | undefined>((resolve) => {
    stop = batchDisposers(
      root.locationSource.updates.listen((link) => {
        const answer = readAnswer(root.specialLocation, link, state);
        if (answer) {
          resolve(answer);
        }
      }),
      when(
        () => root.authNavigationHelper.route?.kind !== WELCOME,
        () => resolve(undefined),
      ),
    );
  });
  stop();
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
