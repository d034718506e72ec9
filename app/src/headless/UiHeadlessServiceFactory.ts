import { ConstantHeadlessService, type HeadlessService } from "./ConstantHeadlessService";

/** What runs in the background never gets as far as a component. */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new ConstantHeadlessService(false);
  }
}
