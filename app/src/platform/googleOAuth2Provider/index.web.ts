/*
 * Both ways to sign in open the same page, so it makes no difference to the result which one is
 * called.
 */
import type { GoogleAnswer, GoogleOAuth2Provider } from "core";
import { openServerSignInPage } from "../signInPage";

/** Uses a page of our own server instead of Google's. */
export class GoogleOAuth2ProviderImpl implements GoogleOAuth2Provider {
  constructor(private readonly root: Parameters<typeof openServerSignInPage>[0]) {}

  async hasPlayServices(): Promise<boolean> {
    // Nothing needs to be checked, because `signIn` doesn't use Play services here.
    return true;
  }

  signIn(): Promise<GoogleAnswer> {
    return openServerSignInPage(this.root, "google");
  }

  signInByBrowser(): Promise<GoogleAnswer> {
    return openServerSignInPage(this.root, "google");
  }
}
