import { type ErrorParserImpl, type FlashMessageImpl, randomId, wrap } from "common";
import {
  type AppleOAuth2Provider,
  type JsonKeyValueStoreImpl,
  type LocalAuthClientService,
  type LocationSource,
  SHOW_PENDING_AUTH,
  WELCOME,
} from "core";
import { when } from "mobx";
import { openSignInPage } from "../signInPage";
import { readAnswer } from "../signInPage/readAnswer";

type Root = Parameters<typeof openSignInPage>[0] & {
  readonly authClient: Pick<LocalAuthClientService, "preSignIn">;
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
  readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set" | "delete">;
  readonly locationSource: Pick<LocationSource, "getInitial">;
};

/**
 * Where the `state` is kept that the answer to the latest page has to bring. It is good for one answer: Android may hand out
 * that link again.
 */
const STATE = "appleSignIn";

/** Apple sends its answer to servers alone, so the way there and back leads through a page of ours. */
class AppleOAuth2ProviderImpl implements AppleOAuth2Provider {
  constructor(private readonly root: Root) {}

  subscribe(): void {
    void this._resume();
  }

  async signIn(): Promise<void> {
    const state = randomId();
    void this.root.jsonKeyValueStore.set(STATE, state);
    const answer = await wrap(() => openSignInPage(this.root, "apple", state));
    void this.root.jsonKeyValueStore.delete(STATE);
    if (!answer.success) {
      const { summary } = this.root.errorParser.describe(answer.left);
      this.root.flashMessage.showMessage({ variant: "danger", title: summary });
    } else if (answer.right.idToken !== undefined) {
      await this.root.authClient.preSignIn({ provider: "apple", token: answer.right.idToken });
    }
  }

  /**
   * Android may have ended the app while its user was on Apple's page. The link that leads back has started it again then.
   */
  private async _resume(): Promise<void> {
    const { authClient, authNavigationHelper, jsonKeyValueStore, locationSource, specialLocation } =
      this.root;
    const link = await locationSource.getInitial();
    if (!link.success || !link.right) {
      return;
    }
    const state = await jsonKeyValueStore.get(STATE);
    if (!state.success || typeof state.right !== "string") {
      return;
    }
    const token = readAnswer(specialLocation, link.right, state.right)?.id_token;
    void jsonKeyValueStore.delete(STATE);
    await when(() => authNavigationHelper.route?.kind !== SHOW_PENDING_AUTH);
    if (token && authNavigationHelper.route?.kind === WELCOME) {
      await authClient.preSignIn({ provider: "apple", token });
    }
  }
}

export class MobileAppleOAuth2ProviderServiceFactory {
  constructor(private readonly root: Root) {}

  create() {
    return new AppleOAuth2ProviderImpl(this.root);
  }
}
