/*
 * Runs the app's notification code, from the push message to the opened link, against a simulated
 * phone. The hoisted `phone` object is the shared state: the mocked modules read and change it and
 * store the app's handlers in it, and the tests call these handlers in place of the system.
 * `deliver` sends push messages to the background handler, `press` builds the event for a pressed
 * notification, and `openScreen` starts a user interface with a root of its own. The tests then
 * compare the drawer and the received links.
 */
import {
  batchDisposers,
  CHANNEL_BLOCKED_ERROR,
  type LocalNotificationMessage,
  NotificationLinksImpl,
  PERMISSION_ERROR,
} from "common";
import { INITIALIZE, LOG_OUT } from "core";
import {
  AuthorizationStatus,
  type Event,
  EventType,
  type InitialNotification,
  type Notification,
} from "react-native-notify-kit/dist/types/Notification.js";
import { AndroidDefaults } from "react-native-notify-kit/dist/types/NotificationAndroid.js";
import validateAndroidNotification from "react-native-notify-kit/dist/validators/validateAndroidNotification.js";
import validateIOSNotification from "react-native-notify-kit/dist/validators/validateIOSNotification.js";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { HeadlessRootImpl } from "../../headless/HeadlessRoot";
import { handleBackground } from "../../headless/handleBackground";
import { MobileRootServiceFactoryImpl } from "../../root";
import type { PushService, RemoteMessage } from "../messaging/remoteMessages";
import { AndroidChannelRepositoryImpl } from ".";
import { HeadlessLocalNotificationsFactory } from "./HeadlessLocalNotificationsFactory.ios";

/** The state of the simulated phone, and the app's handlers for notification events and push messages. */
const phone = vi.hoisted(() => ({
  drawer: [] as (Notification & { id: string })[],
  authorization: 1,
  hasBlockedChannel: false,
  initial: null as InitialNotification | null,
  // These handlers do nothing until the app registers its own through the mocks below.
  sendToForeground: (_event: Event): void => {},
  sendToBackground: async (_event: Event): Promise<void> => {},
  deliverToBackground: async (_message: RemoteMessage): Promise<void> => {},
  canOpenElsewhere: true,
  apiLevel: 30,
}));

// Vitest moves this call above the imports, so the factory can use `phone` only because
// `vi.hoisted` creates it even earlier. The imported validators are usable here because they run
// later, when a notification is displayed.
vi.mock("./notifee", () => ({
  notifee: {
    cancelDisplayedNotification: async (id: string) => {
      phone.drawer = phone.drawer.filter((notification) => notification.id !== id);
    },
    cancelDisplayedNotifications: async () => {
      phone.drawer = [];
    },
    createChannels: async () => {},
    displayNotification: async (notification: Notification) => {
      // Reject everything that the library would reject.
      const android = validateAndroidNotification(notification.android);
      const ios = validateIOSNotification(notification.ios);
      // With one entry in the drawer, a notification without an ID becomes "1".
      const id = notification.id ?? `${phone.drawer.length}`;
      // The drawer keeps the validated copies, so the tests also see values that the library's
      // validators fill in.
      phone.drawer.push({ ...notification, android, ios, id });
    },
    // The position serves as the date, and the newest entry comes first: a drawer of [a, b] gives
    // b with date 1, then a with date 0.
    getDisplayedNotifications: async () =>
      phone.drawer.map((notification, date) => ({ id: notification.id, date, notification })).reverse(),
    // Reading doesn't clear the value, so a second start in the same test sees the same press
    // again.
    getInitialNotification: async () => phone.initial,
    getNotificationSettings: async () => ({ authorizationStatus: phone.authorization }),
    hideNotificationDrawer: () => {},
    isChannelBlocked: async () => phone.hasBlockedChannel,
    onBackgroundEvent: (observer: typeof phone.sendToBackground) => {
      phone.sendToBackground = observer;
    },
    // A new observer replaces the previous one, so events go to the screen that subscribed last.
    onForegroundEvent: (observer: typeof phone.sendToForeground) => {
      phone.sendToForeground = observer;
      return () => {};
    },
  },
}));
vi.mock("expo-device", async (load) => ({
  ...(await load<object>()),
  // This has to be a getter. A plain property would keep the level from the time when the mock was
  // created, and a test couldn't change it.
  get platformApiLevel() {
    return phone.apiLevel;
  },
}));
vi.mock("../messaging/pushService", () => ({
  pushService: {
    setBackgroundMessageHandler: (handler) => {
      phone.deliverToBackground = handler;
    },
  } satisfies Partial<PushService>,
}));
// Deep links deliver nothing here, so they can't add to the links that a test collects.
vi.mock("../links/deepLinks", () => ({
  getLaunchLink: async () => undefined,
  listenToLinks: () => () => {},
}));
vi.mock("../links/MobileLocationQuery", () => ({
  MobileLocationQueryImpl: class {
    canOpen = async () => phone.canOpenElsewhere;
  },
}));

beforeEach(() => {
  // Only these four fields are reset. A test that changes another one, such as `apiLevel`, has to
  // restore it.
  Object.assign(phone, { drawer: [], authorization: 1, hasBlockedChannel: false, initial: null });
  handleBackground();
});

/**
 * The app's own scheme matters: a button with this link is expected to carry `mainComponent`,
 * which makes Android open the app.
 */
const LINK = "com.tovrinwallet://transaction/7";
/**
 * Because this message has a group, its first delivery adds two entries to the drawer: the summary
 * with the ID "deposits", then the deposit itself. That's why the tests look at the last entry.
 */
const deposit: LocalNotificationMessage = {
  name: "wallet_deposit",
  title: "Deposit received",
  body: "+1 BTC",
  url: LINK,
  group: { id: "deposits", title: "Deposits", subtitle: "", body: "" },
};

/**
 * `more` is spread last, so it can add fields such as `notification` or replace `data`.
 */
const deliver = (message: LocalNotificationMessage, more: Partial<RemoteMessage> = {}) =>
  phone.deliverToBackground({ data: { version: "1", message: JSON.stringify(message) }, ...more });

/** Starts the app's user interface. Returns the list of links that it receives. */
async function openScreen() {
  // Each call creates a new core and root, so a second call in a test stands for a restart of the
  // app.
  const factory = new MobileRootServiceFactoryImpl();
  const root = factory.createRoot(factory.createCore());
  const links: string[] = [];
  // Listen before subscribing. Otherwise, a link that is sent during the subscription could be
  // missed.
  root.internalLocation.updates.listen((link) => links.push(link));
  onTestFinished(batchDisposers(root.internalLocation.subscribe(), root.localNotifications.subscribe()));
  // Give the app time to finish the requests that it sends to the phone when it starts.
  await new Promise((resolve) => setTimeout(resolve));
  return links;
}

function press(notification: Notification | undefined): Event {
  const pressAction = notification?.android?.pressAction ?? undefined;
  return { type: EventType.PRESS, detail: { notification, pressAction } };
}

it("defines the notification channels that users see in the system settings", () => {
  const repository = new AndroidChannelRepositoryImpl();
  // The eight static channels are the combinations of lights, vibration and sound (2 × 2 × 2).
  // Android doesn't let an app change the sound or vibration of an existing channel, so such a
  // change needs a new ID.
  expect([...repository.getChannels()].map(({ id, name, sound }) => [id, name, sound])).toEqual([
    ["sole-v1-wallet_deposit", "Wallet deposit", "coin"],
    ["simple-static-v1-lights-vibration-sound", "Notifications with lights & vibration & sound", "default"],
    ["simple-static-v1-lights-vibration", "Notifications with lights & vibration", undefined],
    ["simple-static-v1-lights-sound", "Notifications with lights & sound", "default"],
    ["simple-static-v1-lights", "Notifications with lights", undefined],
    ["simple-static-v1-vibration-sound", "Notifications with vibration & sound", "default"],
    ["simple-static-v1-vibration", "Notifications with vibration", undefined],
    ["simple-static-v1-sound", "Notifications with sound", "default"],
    ["simple-static-v1", "Silent notifications", undefined],
  ]);
});

// Each row holds the test's name, the message and the Android fields to expect. `ttl` counts
// seconds and `timeoutAfter` milliseconds, so 60 becomes 60_000. Without a `ttl`, the deposit
// expires after 86_400_000 ms, which is one day, but `requireInteraction` removes that default. If
// both are set, as in the "News" row, the `ttl` still applies.
it.each<[string, LocalNotificationMessage, object]>([
  [
    "a deposit notification with the sound of a coin",
    deposit,
    {
      channelId: "sole-v1-wallet_deposit",
      sound: "coin",
      vibrationPattern: [300, 700],
      lights: ["#F7931A", 300, 700],
      category: "event",
      groupId: "deposits",
      timeoutAfter: 86_400_000,
      pressAction: { id: "press", mainComponent: "TovrinWallet" },
    },
  ],
  [
    "a deposit notification without a sound if its message turns the sound off",
    { ...deposit, sound: false },
    { defaults: [4, 2], sound: undefined },
  ],
  [
    "a silent notification that disappears after its time limit",
    { title: "News", ttl: 60, requireInteraction: true },
    {
      channelId: "simple-static-v1",
      timeoutAfter: 60_000,
      localOnly: true,
      category: "promo",
      defaults: [AndroidDefaults.VIBRATE],
      vibrationPattern: undefined,
      lights: undefined,
    },
  ],
  [
    "a notification text that contains HTML's special characters",
    { body: "Fee <0.5 BTC\nR&D" },
    { style: { type: 1, text: "Fee &#60;0.5 BTC<br>R&#38;D" } },
  ],
  [
    "a notification without a time limit if the user has to respond",
    { body: "?", requireInteraction: true },
    { timeoutAfter: undefined },
  ],
  [
    "a notification with a picture and buttons",
    {
      image: "https://a.example/1.png",
      sound: true,
      actions: [
        { action: "read", title: "Read", url: "https://a.example/", icon: "" },
        { action: "open", title: "Open", url: LINK, icon: "" },
      ],
    },
    {
      channelId: "simple-static-v1-sound",
      style: { type: 0, picture: "https://a.example/1.png" },
      actions: [
        { pressAction: { id: "read" }, title: "Read" },
        { pressAction: { id: "open", mainComponent: "TovrinWallet" }, title: "Open" },
      ],
    },
  ],
])("shows %s", async (_, message, android) => {
  await deliver(message);
  const shown = phone.drawer.at(-1);
  expect(shown?.title).toBe(message.title);
  // `toMatchObject` fails if an expected key is missing, even if its expected value is
  // `undefined`. So each expected key starts as `undefined`, and the real values then overwrite
  // it.
  expect({
    ...Object.fromEntries(Object.keys(android).map((name) => [name, undefined])),
    ...shown?.android,
  }).toMatchObject(android);
});

it("shows a push message that was sent as separate fields instead of one JSON text", async () => {
  const group = JSON.stringify(deposit.group);
  // The values of push data are strings, so "60" and "true" have to be converted, and the group is
  // JSON text of its own. The title "1" has to remain a string although it looks like a number.
  await phone.deliverToBackground({ data: { title: "1", body: "+1 BTC", ttl: "60", sound: "true", group } });
  expect(phone.drawer.at(-1)).toMatchObject({
    title: "1",
    body: "+1 BTC",
    android: { groupId: "deposits", sound: "default", timeoutAfter: 60_000 },
  });
});

it("brings the app to the foreground when the user presses a notification's button on Android 12 or newer", async () => {
  // Level 31 is Android 12. There, even a button with a web link has to carry `mainComponent`.
  phone.apiLevel = 31;
  onTestFinished(() => {
    phone.apiLevel = 30;
  });
  const url = "https://a.example/";
  await deliver({ body: "News", url, actions: [{ action: "read", title: "Read", url, icon: "" }] });
  expect(phone.drawer.at(-1)?.android).toMatchObject({
    actions: [{ pressAction: { id: "read", mainComponent: "TovrinWallet" } }],
    pressAction: { id: "press" },
  });
});

it.each<[LocalNotificationMessage, object]>([
  [deposit, { sound: "coin.wav", threadId: "deposits", attachments: undefined }],
  [{ ...deposit, sound: false }, { sound: undefined }],
  [
    { sound: true, image: "https://a.example/1.png" },
    { sound: "default", threadId: undefined, attachments: [{ url: "https://a.example/1.png" }] },
  ],
])("shows a notification with its sound and picture on an iPhone", async (message, ios) => {
  // The factory comes from the `.ios` file, so this test covers the iPhone's variant whatever
  // platform the test run resolves by default.
  const notifications = new HeadlessLocalNotificationsFactory(new HeadlessRootImpl()).create();
  expect(await notifications.scheduleNotification({ id: "1", message })).toMatchObject({ success: true });
  const shown = phone.drawer.at(-1);
  expect(shown?.title).toBe(message.title);
  // The defaults are needed for the same reason as in the Android test: an expected `undefined`
  // matches only if the key exists.
  expect({ sound: undefined, threadId: undefined, attachments: undefined, ...shown?.ios }).toMatchObject(ios);
});

it("doesn't show a notification that the system already shows or that the user has blocked", async () => {
  // A `notification` field means that the system shows the message itself, so the app must not
  // show it a second time. The next message has no data at all and must be ignored without an
  // error.
  await deliver(deposit, { notification: {} });
  await phone.deliverToBackground({});
  phone.authorization = AuthorizationStatus.DENIED;
  await deliver(deposit);
  const { headlessLocalNotifications } = new HeadlessRootImpl();
  const show = async () => {
    const shown = await headlessLocalNotifications.scheduleNotification({ id: "1", message: deposit });
    // Gives `false` after a success, so a notification that is shown by mistake fails the
    // comparisons below.
    return !shown.success && shown.left.kind;
  };
  expect(await show()).toBe(PERMISSION_ERROR);
  phone.authorization = AuthorizationStatus.NOT_DETERMINED;
  expect(await show()).toBe(PERMISSION_ERROR);
  // The permission is granted again, so that the blocked channel is the only reason left for the
  // refusal.
  Object.assign(phone, { authorization: AuthorizationStatus.AUTHORIZED, hasBlockedChannel: true });
  await deliver(deposit);
  expect(await show()).toBe(CHANNEL_BLOCKED_ERROR);
  expect(phone.drawer).toEqual([]);
  // An unknown message version has to reject, whereas the skipped messages above resolve quietly.
  await expect(phone.deliverToBackground({ data: { version: "2" } })).rejects.toBeDefined();
});

// Each row reports one press by a different route and returns the list of links that the screen
// receives. In the last two rows, the phone reports the press twice, as the initial notification
// and as a background event, and only one report may open the link.
it.each<[string, (event: Event) => Promise<string[]>]>([
  [
    "if the app is in the foreground",
    async (event) => {
      const links = await openScreen();
      phone.sendToForeground(event);
      return links;
    },
  ],
  [
    "if the app is in the background",
    async (event) => {
      const links = await openScreen();
      await phone.sendToBackground(event);
      return links;
    },
  ],
  [
    "if the app runs without a user interface",
    async (event) => {
      // No screen is listening yet, so the link has to be kept until `openScreen` subscribes.
      await phone.sendToBackground(event);
      return openScreen();
    },
  ],
  [
    "if the app opens before its background handler learns about the press",
    async (event) => {
      phone.initial = event.detail as InitialNotification;
      const links = await openScreen();
      await phone.sendToBackground(event);
      return links;
    },
  ],
  [
    "if the app opens after its background handler has learned about the press",
    async (event) => {
      phone.initial = event.detail as InitialNotification;
      await phone.sendToBackground(event);
      return openScreen();
    },
  ],
])("opens the link of a pressed notification exactly once %s", async (_, open) => {
  await deliver(deposit);
  const links = await open(press(phone.drawer.at(-1)));
  // Polling is needed because `sendToForeground` returns before the press has been fully handled.
  // The empty drawer also shows that a group's summary disappears together with its last
  // notification.
  await expect.poll(() => [links, phone.drawer]).toEqual([[LINK], []]);
  // The system may report the same press again at the next start.
  expect(await openScreen()).toEqual([]);
});

it("opens the latest notification of a group when the user presses the group's summary", async () => {
  await deliver(deposit);
  // Index 0 is the summary and index 1 the deposit. The copy becomes a second, later member of the
  // same group.
  phone.drawer.push({ ...phone.drawer[1], id: "second" });
  const links = await openScreen();
  const [summary] = phone.drawer;
  await phone.sendToBackground(press(summary));
  // Pressing the summary opens and removes only the latest member, "second". The summary stays
  // because "1" is still in its group.
  expect([links, phone.drawer.map(({ id }) => id)]).toEqual([[LINK], ["deposits", "1"]]);
  // `pop` takes "1" out of the drawer, as the phone does when the user dismisses it. The app then
  // has to remove the summary, which has no members left.
  await phone.sendToBackground({ type: EventType.DISMISSED, detail: { notification: phone.drawer.pop() } });
  expect(phone.drawer).toEqual([]);
});

it("doesn't open the link of a pressed notification again after a restart", async () => {
  // The second instance stands for the restarted app. It can refuse the same ID only if claims are
  // stored outside the instance.
  expect(await new NotificationLinksImpl().claim("message")).toBe(true);
  expect(await new NotificationLinksImpl().claim("message")).toBe(false);
});

it("removes a user's notifications when the user signs out", async () => {
  const factory = new MobileRootServiceFactoryImpl();
  const { accountIdStore, localNotifications } = factory.createRoot(factory.createCore());
  onTestFinished(localNotifications.subscribe());
  await deliver(deposit);
  accountIdStore.events.send(INITIALIZE, "ada");
  // Signing in at the start keeps both entries, the summary and the deposit.
  expect(phone.drawer).toHaveLength(2);
  accountIdStore.events.send(LOG_OUT);
  // No waiting is needed, because the mocked cancel function empties the drawer as soon as it is
  // called.
  expect(phone.drawer).toEqual([]);
});
