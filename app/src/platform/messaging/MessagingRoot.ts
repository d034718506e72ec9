/*
 * Creates the services for push messages from a shared root, and starts the one that registers the
 * phone's token.
 */
import { type Disposer, HeadlessMessagingHelperImpl } from "common";
import { MessagingIdentityNotifierService } from "./MessagingIdentityNotifier";

/**
 * Derived from the constructors, so that a new dependency of either service is also required from
 * the caller here.
 */
type Root = ConstructorParameters<typeof HeadlessMessagingHelperImpl>[0] &
  ConstructorParameters<typeof MessagingIdentityNotifierService>[0];

/** The services for push messages in the phone's composition root. */
export class MessagingRootService {
  readonly headlessMessagingHelper: HeadlessMessagingHelperImpl;
  private readonly _messagingIdentityNotifierService: MessagingIdentityNotifierService;

  constructor(root: Root) {
    this._messagingIdentityNotifierService = new MessagingIdentityNotifierService(root);
    this.headlessMessagingHelper = new HeadlessMessagingHelperImpl(root);
  }

  subscribe(): Disposer {
    // The notifier sends nothing before this call, and stops when the disposer runs.
    return this._messagingIdentityNotifierService.subscribe();
  }
}
