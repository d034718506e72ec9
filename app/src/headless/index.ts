export * from "./ConstantHeadlessService";
export * from "./HeadlessAwareApp";
