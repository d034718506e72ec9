import { randomUUID } from "node:crypto";
import { type Phone, SECRET } from "../Phone";
import { ANDROID } from "../traits";
import type { Members } from "./createModuleRegistry";

/** Where those of a browser lie, too. */
const DRAWER = `${SECRET}notifications`;
const LAUNCH = `${SECRET}launchNotification`;
const TOKEN = `${SECRET}pushToken`;

const EVENT = "app.notifee.notification-event";
const [PRESS, DELIVERED] = [1, 3];
/** Milliseconds that a new process has before it hears of the press that started it. */
const START = 500;

interface Notification {
  id: string;
  android: { groupSummary?: boolean; pressAction?: { id: string } };
}

/** Push messages, and the notifications that the app makes of them. */
export class Notifications {
  /** The latest press, until the app asks for the one that has opened it. */
  private pressed: object | null = null;
  readonly modules: Record<string, Members>;

  constructor(private readonly phone: Phone) {
    const settings = () => ({ authorizationStatus: Number(phone.start.canNotify), android: { alarm: 1 } });
    const app = { appConfig: { name: "[DEFAULT]" }, options: { projectId: "tovrin-wallet" } };
    this.modules = {
      NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: "{}" }) },
      NativeRNFBTurboMessaging: {
        async getToken() {
          const token = phone.read(TOKEN) ?? randomUUID();
          phone.store(TOKEN, token);
          phone.show({ type: "register", token });
          return token;
        },
      },
      NotifeeApiModule: {
        getConstants: () => ({ ANDROID_API_LEVEL: ANDROID.level }),
        getNotificationSettings: async () => settings(),
        requestPermission: async () => settings(),
        isChannelBlocked: async () => false,
        createChannels: async () => {},
        getDisplayedNotifications: async () =>
          this.read()
            .map((notification, index) => ({ id: notification.id, date: `${index}`, notification }))
            .reverse(),
        displayNotification: async (notification: Notification) => {
          this.write([...this.read().filter(({ id }) => id !== notification.id), notification]);
          this.tell({ type: DELIVERED, detail: { notification } });
        },
        cancelDisplayedNotifications: async () => this.write([]),
        cancelAllNotificationsWithIds: async (ids: string[]) =>
          this.write(this.read().filter(({ id }) => !ids.includes(id))),
        getInitialNotification: async () => {
          const { pressed } = this;
          this.pressed = null;
          return pressed;
        },
      },
    };
  }

  /** A message from the server. While the app is not in front, it is to take it without its screens. */
  receive(data: Record<string, string>): void {
    const message = { messageId: randomUUID(), data };
    if (this.phone.isInForeground) {
      this.phone.emit("rnfb_messaging_message_received", message);
    } else {
      this.phone.startTask("ReactNativeFirebaseMessagingHeadlessTask", message);
    }
  }

  /** Presses the latest notification. What the app hears of it depends on where it was then, not on where it comes. */
  press(isInForeground = this.phone.isInForeground, delay = 0): void {
    const notification = this.read().findLast(({ android }) => !android.groupSummary);
    if (notification) {
      const { pressAction } = notification.android;
      this.pressed = { notification, pressAction };
      setTimeout(
        () => this.tell({ type: PRESS, detail: { notification, pressAction } }, isInForeground),
        delay,
      );
    }
  }

  /** The app opens, perhaps by a press. A message may have started its process before. */
  open(): void {
    if (this.phone.read(LAUNCH) !== null) {
      this.phone.store(LAUNCH, null);
      this.press(false, this.phone.isInForeground ? START : 0);
    }
  }

  private tell(event: object, isInForeground = this.phone.isInForeground): void {
    if (isInForeground) {
      this.phone.emit(EVENT, { ...event, headless: false });
    } else {
      this.phone.startTask(EVENT, { ...event, headless: true });
    }
  }

  private read(): Notification[] {
    return JSON.parse(this.phone.read(DRAWER) ?? "[]");
  }

  private write(notifications: Notification[]): void {
    this.phone.store(DRAWER, JSON.stringify(notifications));
  }
}
