export { MobileRootService } from "./MobileRootService";
export { MobileRootServiceFactoryImpl } from "./MobileRootServiceFactory";
