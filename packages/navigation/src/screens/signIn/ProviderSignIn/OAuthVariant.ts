/** Who can tell us who the user is. */
export enum OAuthVariant {
  Google = "Google",
  Apple = "Apple",
}
