import { randomUUID } from "node:crypto";
import { type Phone, SECRET } from "../Phone";
import { ANDROID } from "../phoneProperties";
import type { Members } from "./createModuleRegistry";

/** The storage key of the phone's notifications. The app uses the same key in a browser. */
const DRAWER = `${SECRET}notifications`;
const LAUNCH = `${SECRET}launchNotification`;
const TOKEN = `${SECRET}pushToken`;

const EVENT = "app.notifee.notification-event";
const [PRESS, DELIVERED] = [1, 3];
/**
 * Milliseconds. If pressing a notification starts the app's process, the event for that press reaches the app after
 * this delay.
 */
const START = 500;

interface Notification {
  id: string;
  android: { groupSummary?: boolean; pressAction?: { id: string } };
}

/** Simulates push messages, and the notifications that the app shows for them. */
export class Notifications {
  /**
   * The latest press on a notification. The app reads this value once, to find out which notification has opened the
   * app.
   */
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
          this.emit({ type: DELIVERED, detail: { notification } });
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

  /**
   * Receives a message from the server. If the app is in the background, it handles the message in a task without a
   * screen.
   */
  receive(data: Record<string, string>): void {
    const message = { messageId: randomUUID(), data };
    if (this.phone.isInForeground) {
      this.phone.emit("rnfb_messaging_message_received", message);
    } else {
      this.phone.startTask("ReactNativeFirebaseMessagingHeadlessTask", message);
    }
  }

  /**
   * Presses the latest notification. The app receives a foreground event if it was in the foreground before the press,
   * and a background event otherwise.
   */
  press(isInForeground = this.phone.isInForeground, delay = 0): void {
    const notification = this.read().findLast(({ android }) => !android.groupSummary);
    if (notification) {
      const { pressAction } = notification.android;
      this.pressed = { notification, pressAction };
      setTimeout(
        () => this.emit({ type: PRESS, detail: { notification, pressAction } }, isInForeground),
        delay,
      );
    }
  }

  /**
   * Called when the app opens. If the user has pressed a notification to open it, the app receives the event for that
   * press. The event is delayed if the press also had to start the app's process.
   */
  open(): void {
    if (this.phone.read(LAUNCH) !== null) {
      this.phone.store(LAUNCH, null);
      this.press(false, this.phone.isInForeground ? START : 0);
    }
  }

  private emit(event: object, isInForeground = this.phone.isInForeground): void {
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
