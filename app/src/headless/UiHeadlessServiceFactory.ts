import { ConstantHeadlessService, type HeadlessService } from "./ConstantHeadlessService";

/** Only iOS creates components for work in the background. */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new ConstantHeadlessService(false);
  }
}
