export { ReturnCheckService } from "./ReturnCheckService";
