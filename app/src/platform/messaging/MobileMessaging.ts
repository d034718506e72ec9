/*
 * Takes messages from the push service, extracts their data, has the message handler process it,
 * and announces the result on `income`.
 */
import { BusImpl, type Disposer, type MessageContext, type MessageHandlerImpl } from "common";
import { pushService } from "./pushService";
import { getDataToShow } from "./remoteMessages";

/** Shows the push messages that arrive while the app is in the foreground. */
export class MobileMessagingService {
  readonly income = new BusImpl<[MessageContext]>();

  constructor(private readonly root: { readonly messageHandler: Pick<MessageHandlerImpl, "handle"> }) {}

  subscribe(): Disposer | undefined {
    // Returns `undefined` if there is no push service.
    return pushService?.onMessage(async (message) => {
      const data = await getDataToShow(message);
      const context = data && (await this.root.messageHandler.handle(data));
      // Messages without data and those that the handler couldn't process end here, without an
      // announcement.
      if (context?.success) {
        this.income.send(context.right);
      }
    });
  }
}
