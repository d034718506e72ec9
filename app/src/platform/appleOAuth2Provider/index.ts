import { type ErrorParserImpl, type FlashMessageImpl, wrap } from "common";
import type { AppleOAuth2Provider, LocalAuthClientService } from "core";
import { openSignInPage } from "../signInPage";

type Root = Parameters<typeof openSignInPage>[0] & {
  readonly authClient: Pick<LocalAuthClientService, "preSignIn">;
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
};

/** Apple sends its answer to servers alone, so the way there and back leads through a page of ours. */
class AppleOAuth2ProviderImpl implements AppleOAuth2Provider {
  constructor(private readonly root: Root) {}

  async signIn(): Promise<void> {
    const answer = await wrap(() => openSignInPage(this.root, "apple"));
    if (!answer.success) {
      const { summary } = this.root.errorParser.describe(answer.left);
      this.root.flashMessage.showMessage({ variant: "danger", title: summary });
    } else if (answer.right.idToken !== undefined) {
      await this.root.authClient.preSignIn({ provider: "apple", token: answer.right.idToken });
    }
  }
}

export class MobileAppleOAuth2ProviderServiceFactory {
  constructor(private readonly root: Root) {}

  create(): AppleOAuth2Provider {
    return new AppleOAuth2ProviderImpl(this.root);
  }
}
