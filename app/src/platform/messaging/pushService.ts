/*
 * Adapts the functions of Firebase Messaging to `PushService`. Each method looks up the messaging
 * instance when it is called, because a lookup while the module loads would throw in a build
 * without a Firebase app.
 */
import { getApps } from "@react-native-firebase/app";
import {
  AuthorizationStatus,
  getIsHeadless,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  requestPermission,
  setBackgroundMessageHandler,
} from "@react-native-firebase/messaging";
import type { PushService } from "./remoteMessages";

const firebase: PushService = {
  // Only an explicit denial counts as a refusal, so a provisional permission is enough.
  requestPermission: async () => (await requestPermission(getMessaging())) !== AuthorizationStatus.DENIED,
  getToken: () => getToken(getMessaging()),
  onTokenRefresh: (handler) => onTokenRefresh(getMessaging(), handler),
  onMessage: (handler) => onMessage(getMessaging(), handler),
  setBackgroundMessageHandler: (handler) => setBackgroundMessageHandler(getMessaging(), handler),
  getIsHeadless: () => getIsHeadless(getMessaging()),
};

/** `undefined` in a build without google-services.json, which can't receive push messages. */
export const pushService = getApps().length > 0 ? firebase : undefined;
