export * from "./UserStatusErrorDetectorService";
