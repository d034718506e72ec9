import type { HeadlessService } from "./ConstantHeadlessService";
import { IosHeadlessService } from "./IosHeadlessService";

/**
 * iOS creates the React components even if it has only started the app in the background, so the service has to detect
 * this case.
 */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new IosHeadlessService();
  }
}
