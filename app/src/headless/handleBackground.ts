import type { Either } from "common";
import { type Event, EventType, type Notification } from "react-native-notify-kit/dist/types/Notification.js";
import { getDataToShow, pushService } from "../platform/messaging";
import {
  AndroidChannelRepositoryImpl,
  MobileHeadlessLocalNotificationsImpl,
  notifee,
} from "../platform/notifications";
import { HeadlessRootImpl } from "./HeadlessRoot";

let headlessRoot: HeadlessRootImpl | undefined;

/**
 * Returns the composition root for work in the background. It is only created when the first message or event arrives,
 * because most runs of the app never need it.
 */
function getHeadlessRoot(): HeadlessRootImpl {
  headlessRoot ??= new HeadlessRootImpl();
  return headlessRoot;
}

/**
 * Handles push messages and notification events while the app isn't in the foreground. The system may start the process
 * only to deliver a message or an event, so call this whenever the process starts, before any component exists.
 */
export function handleBackground(): void {
  pushService?.setBackgroundMessageHandler(async (message) => {
    const data = await getDataToShow(message);
    if (data) {
      await rejectWithCause(getHeadlessRoot().messageHandler.handle(data));
    }
  });
  notifee.createChannels([...new AndroidChannelRepositoryImpl().getChannels()]).catch(() => {
    // Ignore the error. The app tries to create the channels again at its next start.
  });
  notifee.onBackgroundEvent(handleEvent);
}

async function handleEvent(event: Event): Promise<void> {
  const { notification = {} } = event.detail;
  const { groupSummary, groupId } = notification.android ?? {};
  const isPress = event.type === EventType.PRESS || event.type === EventType.ACTION_PRESS;
  if (isPress && groupSummary && groupId !== undefined) {
    const latest = await findLatestOfGroup(groupId);
    if (latest) {
      const detail = { notification: latest, pressAction: latest.android?.pressAction ?? undefined };
      await handleEvent({ ...event, detail });
      return;
    }
    if (notification.id !== undefined) {
      await notifee.cancelDisplayedNotification(notification.id);
    }
  }
  const context = MobileHeadlessLocalNotificationsImpl.readEvent(event);
  if (context) {
    await rejectWithCause(getHeadlessRoot().headlessLocalNotifications.handle(context));
  }
}

/**
 * Finds the latest notification of a group. It is opened when the user presses the group's summary, which has no link
 * of its own.
 */
async function findLatestOfGroup(groupId: string): Promise<Notification | undefined> {
  const displayed = await notifee.getDisplayedNotifications();
  // Sort the notifications by date, because the system returns them in no particular order.
  return displayed
    .sort((a, b) => Number(a.date) - Number(b.date))
    .map(({ notification }) => notification)
    .findLast(({ android }) => android?.groupId === groupId && !android.groupSummary);
}

/**
 * Rejects if the outcome is a failure, so that React Native logs the error. In the background, there is no screen that
 * could show it.
 */
async function rejectWithCause(outcome: Promise<Either<unknown>>): Promise<void> {
  const result = await outcome;
  if (!result.success) {
    throw result.left.raw ?? result.left;
  }
}
