/*
 * Creates the objects that background work needs as fields of one class, and passes the instance
 * itself to many of them as the source of their dependencies. `handleBackground.ts` creates the
 * root on first use, then hands message data to `messageHandler` and notification events to
 * `headlessLocalNotifications`. Field initializers run from top to bottom, so a field that a
 * constructor reads at once has to stand above it.
 */
import {
  BackgroundLocationImpl,
  ErrorRepositoryImpl,
  HeadlessMessagingHelperImpl,
  JsonImpl,
  LocatorParserImpl,
  MessageHandlerImpl,
} from "common";
import { ClientMetaProviderImpl } from "../platform/clientMeta";
import { MobileDeviceInfoImpl } from "../platform/deviceInfo";
import { MobileExternalLocationImpl, MobileLocationQueryImpl } from "../platform/links";
import { HeadlessLocalNotificationsFactory } from "../platform/notifications";
import { MobileSessionContextProviderImpl } from "../platform/sessionContext";
import { notificationLinks } from "./notificationLinks";

/**
 * A small composition root for work in the background. It can only show push messages as notifications and handle what
 * the user does with these notifications.
 */
export class HeadlessRootImpl {
  readonly errorRepository = new ErrorRepositoryImpl();
  readonly json = new JsonImpl(this);
  readonly headlessMessagingHelper = new HeadlessMessagingHelperImpl(this);
  readonly locationQuery = new MobileLocationQueryImpl();
  readonly locatorParser = new LocatorParserImpl();
  readonly externalLocation = new MobileExternalLocationImpl();
  readonly location = new BackgroundLocationImpl(this);
  /**
   * Uses the shared instance, because a link stored in a separate object wouldn't reach the user
   * interface.
   */
  readonly notificationLinks = notificationLinks;
  private readonly _headlessLocalNotificationsFactory = new HeadlessLocalNotificationsFactory(this);
  /**
   * `create()` already runs during construction, when the fields below are still undefined.
   */
  readonly headlessLocalNotifications = this._headlessLocalNotificationsFactory.create();
  readonly deviceInfo = new MobileDeviceInfoImpl();
  readonly sessionContextProvider = new MobileSessionContextProviderImpl();
  readonly clientMetaProvider = new ClientMetaProviderImpl(this);
  readonly messageHandler = new MessageHandlerImpl(this);
}
