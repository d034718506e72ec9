import type { HeadlessService } from "./ConstantHeadlessService";
import { IosHeadlessService } from "./IosHeadlessService";

/**
 * iOS also creates the React components if it has only started the app in the background, so the service has to detect
 * this.
 */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new IosHeadlessService();
  }
}
