export interface GoogleAnswer {
  /** "success", or how else it ended: "cancelled", "dismiss". */
  type: string;
  idToken?: string;
}

/** The two ways to ask Google who the user is. Both reject when the request fails. */
export interface GoogleOAuth2Provider {
  /** Whether the phone has the services that `signIn` needs. */
  hasPlayServices(): Promise<boolean>;
  /** Lets the user choose among the accounts of the phone. */
  signIn(): Promise<GoogleAnswer>;
  /** Leads the user to Google's page in a browser. */
  signInByBrowser(): Promise<GoogleAnswer>;
}

/** Asks Apple who the user is and signs him in. Never rejects: the sign-in client tells how it went. */
export interface AppleOAuth2Provider {
  signIn(): Promise<void>;
}
