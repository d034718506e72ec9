export { ConstantHeadlessService, type HeadlessService } from "./ConstantHeadlessService";
export { HeadlessAwareApp } from "./HeadlessAwareApp";
export { handleBackground } from "./handleBackground";
export { notificationLinks } from "./notificationLinks";
export { UiHeadlessServiceFactory } from "./UiHeadlessServiceFactory";
