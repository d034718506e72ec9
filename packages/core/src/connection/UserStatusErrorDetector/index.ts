export { UserStatusError, UserStatusErrorDetectorServiceImpl } from "./UserStatusErrorDetectorService";
