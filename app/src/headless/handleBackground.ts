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

/** Built for the first message or event. Most runs of the app have none. */
function getHeadlessRoot(): HeadlessRootImpl {
  headlessRoot ??= new HeadlessRootImpl();
  return headlessRoot;
}

/**
 * Takes what comes while the app is not in front. The system may start the process for that alone, so this is asked for
 * at every start, before there is a component.
 */
export function handleBackground(): void {
  pushService?.setBackgroundMessageHandler(async (message) => {
    const data = await getDataToShow(message);
    if (data) {
      await rejectWithCause(getHeadlessRoot().messageHandler.handle(data));
    }
  });
  notifee.createChannels([...new AndroidChannelRepositoryImpl().getChannels()]).catch(() => {
    // The next start creates them.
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

/** A summary says nothing by itself: its press means the latest of its group. */
async function findLatestOfGroup(groupId: string): Promise<Notification | undefined> {
  const displayed = await notifee.getDisplayedNotifications();
  // The system hands them out in any order.
  return displayed
    .sort((a, b) => Number(a.date) - Number(b.date))
    .map(({ notification }) => notification)
    .findLast(({ android }) => android?.groupId === groupId && !android.groupSummary);
}

/** The system notes the failure: there is nobody else to tell. */
async function rejectWithCause(outcome: Promise<Either<unknown>>): Promise<void> {
  const result = await outcome;
  if (!result.success) {
    throw result.left.raw ?? result.left;
  }
}
