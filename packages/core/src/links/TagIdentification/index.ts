export * from "./TagIdentificationService";
