export {
  ConstantHeadlessService,
  type HeadlessService,
  UiHeadlessServiceFactory,
} from "./ConstantHeadlessService";
export { HeadlessAwareApp } from "./HeadlessAwareApp";
