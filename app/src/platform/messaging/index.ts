export { MessagingRootService } from "./MessagingRoot";
export { MobileMessagingService } from "./MobileMessaging";
export { MobileMessagingIdentityService } from "./MobileMessagingIdentity";
export { pushService } from "./pushService";
export { getDataToShow } from "./remoteMessages";
