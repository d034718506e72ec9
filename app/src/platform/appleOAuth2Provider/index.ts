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
import { openServerSignInPage } from "../signInPage";
import { readSignInAnswer } from "../signInPage/readSignInAnswer";

type Root = Parameters<typeof openServerSignInPage>[0] & {
  readonly authClient: Pick<LocalAuthClientService, "preSignIn">;
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
  readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set" | "delete">;
  readonly locationSource: Pick<LocationSource, "getInitial">;
};

/**
 * The storage key for the `state` parameter of the latest sign-in. Apple's answer has to contain the same `state`. Each
 * `state` is only valid for one answer, because Android may deliver the same link again.
 */
const STATE = "appleSignIn";

/** Apple only sends its answer to servers, so the sign-in goes through a page on our server. */
class AppleOAuth2ProviderImpl implements AppleOAuth2Provider {
  constructor(private readonly root: Root) {}

  subscribe(): void {
    void this._resume();
  }

  async signIn(): Promise<void> {
    const state = randomId();
    void this.root.jsonKeyValueStore.set(STATE, state);
    const answer = await wrap(() => openServerSignInPage(this.root, "apple", state));
    void this.root.jsonKeyValueStore.delete(STATE);
    if (!answer.success) {
      const { summary } = this.root.errorParser.describe(answer.left);
      this.root.flashMessage.showMessage({ variant: "danger", title: summary });
    } else if (answer.right.idToken !== undefined) {
      await this.root.authClient.preSignIn({ provider: "apple", token: answer.right.idToken });
    }
  }

  /**
   * Continues a sign-in if Android has ended the app while the user was on Apple's page. In this case, the link with
   * Apple's answer has started the app again.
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
    const token = readSignInAnswer(specialLocation, link.right, state.right)?.id_token;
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
