/*
 * Creates the core service and the mobile root in separate steps, so the caller passes the core
 * from one to the other.
 */
import { CommonCoreService, type RootServiceFactory } from "core";
import { MobileRootService } from "./MobileRootService";

export class MobileRootServiceFactoryImpl implements RootServiceFactory {
  createCore(): CommonCoreService {
    return new CommonCoreService();
  }

  createRoot(core: CommonCoreService): MobileRootService {
    return new MobileRootService(core);
  }
}
