export { ConfigExchangeService } from "./ConfigExchangeService";
