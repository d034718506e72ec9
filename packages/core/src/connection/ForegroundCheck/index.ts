export { ForegroundCheckService } from "./ForegroundCheckService";
