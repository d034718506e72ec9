import { randomId } from "common";
import type phoneNotifee from "react-native-notify-kit";
import {
  AuthorizationStatus,
  type Event,
  EventType,
  type InitialNotification,
  type Notification as PhoneNotification,
} from "react-native-notify-kit/dist/types/Notification.js";

/** The storage key for the displayed notifications. They survive a restart of the app, as they do on a phone. */
const DRAWER = "secret.notifications";
/**
 * To simulate that the user starts the app by pressing a notification, store `{"id": "…", "actionId": "…"}` under this
 * key and load the page.
 */
const LAUNCH = "secret.launchNotification";

interface Press {
  /** The ID of the pressed notification. By default, this is the latest one. */
  id?: string;
  actionId?: string;
}

type Shown = PhoneNotification & { id: string };

const foregroundObservers = new Set<(event: Event) => void>();
let backgroundObserver: ((event: Event) => Promise<void>) | undefined;

function readDrawer(): Shown[] {
  return JSON.parse(localStorage.getItem(DRAWER) ?? "[]");
}

function writeDrawer(notifications: Shown[]): void {
  localStorage.setItem(DRAWER, JSON.stringify(notifications));
}

function emit(type: EventType, notification: Shown, actionId?: string): void {
  const event: Event = { type, detail: { notification, ...(actionId && { pressAction: { id: actionId } }) } };
  if (document.visibilityState === "visible") {
    for (const observe of foregroundObservers) {
      observe(event);
    }
  } else {
    void backgroundObserver?.(event);
  }
}

function findPressed({ id, actionId }: Press): InitialNotification | undefined {
  const notification = readDrawer().findLast((shown) =>
    id === undefined ? !shown.android?.groupSummary : shown.id === id,
  );
  const pressAction = actionId === undefined ? notification?.android?.pressAction : { id: actionId };
  return notification && { notification, pressAction: pressAction ?? { id: "" } };
}

function press(pressed: Press): void {
  const found = findPressed(pressed);
  if (found) {
    const type = pressed.actionId === undefined ? EventType.PRESS : EventType.ACTION_PRESS;
    emit(type, found.notification as Shown, found.pressAction.id);
  }
}

/** Simulates the phone's notification library with the browser's own notifications. */
export const notifee: Pick<
  typeof phoneNotifee,
  | "cancelDisplayedNotification"
  | "cancelDisplayedNotifications"
  | "createChannels"
  | "displayNotification"
  | "getDisplayedNotifications"
  | "getInitialNotification"
  | "getNotificationSettings"
  | "hideNotificationDrawer"
  | "isChannelBlocked"
  | "onBackgroundEvent"
  | "onForegroundEvent"
  | "requestPermission"
> = {
  async cancelDisplayedNotification(id) {
    writeDrawer(readDrawer().filter((shown) => shown.id !== id));
  },

  async cancelDisplayedNotifications() {
    writeDrawer([]);
  },

  createChannels: async () => {},

  async displayNotification(notification) {
    const shown = { ...notification, id: notification.id ?? randomId() };
    writeDrawer([...readDrawer().filter(({ id }) => id !== shown.id), shown]);
    // Browsers don't support groups.
    if (!shown.android?.groupSummary) {
      const { title = "", body, id } = shown;
      const drawn = new Notification(toText(title), {
        body: body && toText(body),
        tag: id,
        silent: !shown.android?.sound,
      });
      drawn.onclick = () => {
        window.focus();
        press({ id });
        drawn.close();
      };
    }
    emit(EventType.DELIVERED, shown);
    return shown.id;
  },

  getDisplayedNotifications: async () =>
    readDrawer().map((notification) => ({ id: notification.id, notification }) as never),

  async getInitialNotification() {
    const launch = localStorage.getItem(LAUNCH);
    localStorage.removeItem(LAUNCH);
    return (launch !== null && findPressed(JSON.parse(launch))) || null;
  },

  getNotificationSettings: async () => getSettings(),
  hideNotificationDrawer() {},
  isChannelBlocked: async () => false,

  onBackgroundEvent(observer) {
    backgroundObserver = observer;
    // To simulate a press, run `dispatchEvent(new CustomEvent("notificationPress", {detail: {}}))`.
    window.addEventListener("notificationPress", (event) => {
      if (event instanceof CustomEvent) {
        press(event.detail);
      }
    });
  },

  onForegroundEvent(observer) {
    foregroundObservers.add(observer);
    return () => foregroundObservers.delete(observer);
  },

  async requestPermission() {
    // Don't wait for the user's answer. They can ignore the browser's prompt, and all other prompts would have to wait
    // until they answer.
    void Notification.requestPermission();
    return getSettings();
  },
};

/** Converts HTML, which the phone's library expects, to plain text. */
function toText(markup: string): string {
  const page = new DOMParser().parseFromString(markup.replaceAll("<br>", "\n"), "text/html");
  return page.body.textContent ?? "";
}

function getSettings() {
  const authorizationStatus =
    Notification.permission === "granted" ? AuthorizationStatus.AUTHORIZED : AuthorizationStatus.DENIED;
  return { authorizationStatus } as Awaited<ReturnType<typeof phoneNotifee.getNotificationSettings>>;
}
