export interface GoogleAnswer {
  /** How the sign-in ended: "success", or for example "cancelled" or "dismiss". */
  type: string;
  idToken?: string;
}

/** The two ways to sign in with Google. Both reject on errors, but not if the user cancels. */
export interface GoogleOAuth2Provider {
  /** Whether `signIn` is available. */
  hasPlayServices(): Promise<boolean>;
  /** Lets the user choose one of the accounts on the phone. */
  signIn(): Promise<GoogleAnswer>;
  /** Opens a sign-in page in a browser. */
  signInByBrowser(): Promise<GoogleAnswer>;
}

/** Signs the user in with Apple. Shows errors to the user instead of rejecting. */
export interface AppleOAuth2Provider {
  signIn(): Promise<void>;
}
