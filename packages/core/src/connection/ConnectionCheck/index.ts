export { ConnectionCheckService } from "./ConnectionCheckService";
