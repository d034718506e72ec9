/** Phones don't link an account to an e-mail. */
export class StubLinkToEmailServiceImpl {
  linkWithEmail(_provider: "google" | "apple", _onLinked: () => void): void {}
}
