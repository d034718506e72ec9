/** On phones, users can't link an e-mail address to their account. */
export class StubLinkToEmailServiceImpl {
  linkWithEmail(_provider: "google" | "apple", _onLinked: () => void): void {}
}
