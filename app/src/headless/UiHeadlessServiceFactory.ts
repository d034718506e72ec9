import { ConstantHeadlessService, type HeadlessService } from "./ConstantHeadlessService";

/**
 * Always reports that there is a user interface. Unlike iOS, Android never creates the React components for work in the
 * background.
 */
export class UiHeadlessServiceFactory {
  create(): HeadlessService {
    return new ConstantHeadlessService(false);
  }
}
