import type { HeadlessService } from "./ConstantHeadlessService";
import { IosHeadlessService } from "./IosHeadlessService";

/** An iPhone makes the components also for what runs in the background. */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new IosHeadlessService();
  }
}
