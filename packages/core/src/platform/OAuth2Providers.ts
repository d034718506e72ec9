export interface GoogleAnswer {
  /** How the sign-in ended: "success", or for example "cancelled" or "dismiss". */
  type: string;
  idToken?: string;
}

/** The two ways to sign in with Google. Both reject if the request fails. */
export interface GoogleOAuth2Provider {
  /** Whether the phone has the services that `signIn` needs. */
  hasPlayServices(): Promise<boolean>;
  /** Lets the user choose one of the accounts on the phone. */
  signIn(): Promise<GoogleAnswer>;
  /** Opens Google's sign-in page in a browser. */
  signInByBrowser(): Promise<GoogleAnswer>;
}

/** Signs the user in with Apple. Never rejects, because the user has already been told about any error. */
export interface AppleOAuth2Provider {
  signIn(): Promise<void>;
}
