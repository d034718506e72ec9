export {
  ConstantHeadlessService,
  type HeadlessService,
  UiHeadlessServiceFactory,
} from "./ConstantHeadlessService";
export { HeadlessAwareApp } from "./HeadlessAwareApp";
export { handleBackground } from "./handleBackground";
export { pressedLinks } from "./pressedLinks";
