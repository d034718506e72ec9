export * from "./AccountDocumentManager";
export * from "./AccountDocumentRequestHelper";
export * from "./AccountDocumentStore";
export * from "./documentRules";
