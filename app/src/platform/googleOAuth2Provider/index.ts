/*
 * Gets an ID token from Google in one of two ways. `signIn` uses the phone's Play services, whose
 * presence `hasPlayServices` checks. `signInByBrowser` opens Google's page, receives a code and
 * exchanges it for the token. The two ways use different client IDs.
 */
import { GoogleSignin } from "@react-native-google-signin/google-signin";
import type { ConfigurationState } from "common";
import type { GoogleAnswer, GoogleOAuth2Provider } from "core";
import { AuthRequest, exchangeCodeAsync, Prompt } from "expo-auth-session";
import { discovery } from "expo-auth-session/providers/google";
import { type BrowserRoot, openAuthSession, openServerSignInPage } from "../signInPage";

/** If the build has no Google client IDs, the sign-in uses a page of our own server instead of Google's page. */
export class GoogleOAuth2ProviderImpl implements GoogleOAuth2Provider {
  constructor(
    private readonly root: BrowserRoot & { readonly configuration: Pick<ConfigurationState, "values"> },
  ) {}

  async hasPlayServices(): Promise<boolean> {
    // The native sign-in needs this ID to get an ID token, so without it the answer is `false`,
    // whatever is installed on the phone.
    if (this.root.configuration.values.googleWebOauthClientId === "") {
      return false;
    }
    try {
      return await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false });
    } catch {
      return false;
    }
  }

  async signIn(): Promise<GoogleAnswer> {
    GoogleSignin.configure({ webClientId: this.root.configuration.values.googleWebOauthClientId });
    // Sign out first. Otherwise, Google would choose the account of the previous user without asking.
    await GoogleSignin.signOut();
    // If the user cancels, `data` is null, and the answer has a type but no token.
    const { type, data } = await GoogleSignin.signIn();
    return { type, idToken: data?.idToken ?? undefined };
  }

  async signInByBrowser(): Promise<GoogleAnswer> {
    const clientId = this.root.configuration.values.googleMobileOauthClientId;
    if (clientId === "") {
      return openServerSignInPage(this.root, "google");
    }
    const redirectUri = this.root.specialLocation.getOauthRedirect();
    const request = new AuthRequest({
      clientId,
      redirectUri,
      scopes: ["openid", "profile", "email"],
      prompt: Prompt.SelectAccount,
    });
    // `makeAuthUrlAsync` also creates the code verifier, so it must run before the exchange below
    // reads `request.codeVerifier`.
    const answer = await openAuthSession(this.root, await request.makeAuthUrlAsync(discovery), request.state);
    // Without a code there is nothing to exchange, so this counts as dismissed and not as an
    // error.
    if (answer?.code === undefined) {
      return { type: "dismiss" };
    }
    // The redirect URI must be the same as in the request above, or Google rejects the code.
    const { idToken } = await exchangeCodeAsync(
      {
        clientId,
        redirectUri,
        code: answer.code,
        extraParams: { code_verifier: request.codeVerifier ?? "" },
      },
      discovery,
    );
    return { type: "success", idToken };
  }
}
