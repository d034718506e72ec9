import type { HeadlessService } from "./ConstantHeadlessService";
import { IosHeadlessService } from "./IosHeadlessService";

/** iOS also creates the components while the app runs in the background. */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new IosHeadlessService();
  }
}
