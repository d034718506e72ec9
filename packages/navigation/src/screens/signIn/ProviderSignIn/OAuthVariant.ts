/** The providers that users can sign in with. */
export enum OAuthVariant {
  Google = "Google",
  Apple = "Apple",
}
