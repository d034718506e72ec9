import { NotificationLinksImpl } from "common";

/**
 * Passes links from the background handler to the user interface. `HeadlessRootImpl` and `MobileRootService` share this
 * object.
 */
export const notificationLinks = new NotificationLinksImpl();
