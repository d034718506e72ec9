export { ConstantHeadlessService, type HeadlessService } from "./ConstantHeadlessService";
export { HeadlessAwareApp } from "./HeadlessAwareApp";
export { handleBackground } from "./handleBackground";
export { pressedLinks } from "./pressedLinks";
export { UiHeadlessServiceFactory } from "./UiHeadlessServiceFactory";
