/*
 * Observes the readiness for requests and the push token as a pair. When the pair changes and both
 * are there, it registers the token with the server.
 */
import { MESSAGING_PROTOCOL_VERSION } from "api";
import type { Disposer, JsonRpcCaller } from "common";
import type { AppStateHelperService } from "core";
import { compareStructural, reaction } from "mobx";
import type { MobileMessagingIdentityService } from "./MobileMessagingIdentity";

/** Sends the phone's push token to the server after each sign-in and reconnection, and when the token changes. */
export class MessagingIdentityNotifierService {
  constructor(
    private readonly root: {
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToMakeRequests">;
      readonly messagingIdentity: Pick<MobileMessagingIdentityService, "token">;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {}

  subscribe(): Disposer {
    const { appStateHelper, messagingIdentity, tovrinWalletJsonRpcClient } = this.root;
    // A reaction doesn't run for the values that it starts with. The pair is a new array each
    // time, so it must be compared by its contents, or unchanged values would count as a change.
    return reaction(
      () => [appStateHelper.isReadyToMakeRequests, messagingIdentity.token] as const,
      ([isReady, token]) => {
        // A lost connection sends nothing, but when readiness returns, the same token is sent
        // again.
        if (isReady && token !== undefined) {
          void tovrinWalletJsonRpcClient.call("accounts.register_fcm", {
            token,
            version: MESSAGING_PROTOCOL_VERSION,
          });
        }
      },
      { equals: compareStructural },
    );
  }
}
