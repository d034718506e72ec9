/*
 * Checks how push registration, the permission question and the filter for incoming messages
 * depend on whether a user is signed in. The tests run the services on a test root, while mocks of
 * the storage, the push service and the notification library take their changeable answers from
 * the shared `phone` object. Nothing resets `phone` between tests, so a changed field carries over
 * to the tests after it.
 */
import { batchDisposers, type Disposer } from "common";
import { createTestRoot } from "core/testing";
import { expect, it, onTestFinished, vi } from "vitest";
import { CommonPrepareNotificationsService, MobileNotificationPermissionsImpl } from "../notifications";
import { getDataToShow, MessagingRootService, MobileMessagingIdentityService } from ".";
import type { PushService } from "./remoteMessages";

/**
 * Vitest moves `vi.mock` calls above the imports, so the object that their factories use must be
 * hoisted, too.
 */
const phone = vi.hoisted(() => ({
  token: "first",
  refresh: (_token: string): void => {},
  isAllowed: false,
  questions: 0,
  credentials: null as string | null,
}));
vi.mock("../storage/deviceStorages", () => ({ secrets: { get: async () => phone.credentials } }));
vi.mock("./pushService", () => ({
  pushService: {
    requestPermission: async () => true,
    getToken: async () => phone.token,
    onTokenRefresh(handler): Disposer {
      phone.refresh = handler;
      return () => {};
    },
  } satisfies Partial<PushService>,
}));
vi.mock("../notifications/notifee", () => ({
  notifee: {
    getNotificationSettings: async () => ({ authorizationStatus: phone.isAllowed ? 1 : 0 }),
    requestPermission: async () => {
      phone.questions += 1;
      return { authorizationStatus: 0 };
    },
  },
}));

it("registers the phone for push messages after each sign-in, each reconnection and each new push token", async () => {
  const { root, server, network, connect, signIn, tick } = await createTestRoot();
  const messagingIdentity = new MobileMessagingIdentityService(root);
  const messagingRoot = new MessagingRootService(Object.assign(root, { messagingIdentity }));
  onTestFinished(batchDisposers(messagingIdentity.subscribe(), messagingRoot.subscribe()));
  const countRegistrations = () => server.calls("accounts.register_fcm").length;
  await tick(1000);
  expect([messagingIdentity.token, countRegistrations()]).toEqual([undefined, 0]);
  await signIn("demo");
  await tick(0);
  expect([messagingIdentity.token, countRegistrations()]).toEqual(["first", 1]);
  network.cut();
  await connect();
  await tick(0);
  expect(countRegistrations()).toBe(2);
  phone.refresh("second");
  await tick(0);
  expect(countRegistrations()).toBe(3);

  // After another user has signed in, push messages must go to that user.
  await root.authClient.signOut();
  await signIn("empty");
  await tick(0);
  // `phone.token` is still "first" here, so "second" can only come from the earlier call of the
  // refresh handler.
  expect([messagingIdentity.token, countRegistrations()]).toEqual(["second", 4]);
});

it("asks for the notification permission once, as soon as the user has signed in and answered other prompts", async () => {
  const first = await createTestRoot();
  const start = ({ root }: typeof first) => {
    const notificationPermissions = new MobileNotificationPermissionsImpl(root);
    const extended = Object.assign(root, { notificationPermissions });
    onTestFinished(new CommonPrepareNotificationsService(extended).subscribe());
  };
  const { root, signIn, tick, leave, returnToApp } = first;
  start(first);
  // With the app in the background, the question has to wait, even though the user signs in.
  leave();
  await signIn("empty");
  await tick(0);
  expect(phone.questions).toBe(0);

  let answerOtherQuestion = () => {};
  const otherQuestion = new Promise<void>((resolve) => {
    answerOtherQuestion = resolve;
  });
  // This request occupies the queue until `answerOtherQuestion` is called, so returning to the app
  // isn't enough to trigger the question.
  void root.permissionQueueProtector.requestPermission(() => otherQuestion);
  returnToApp();
  await tick(0);
  expect(phone.questions).toBe(0);
  answerOtherQuestion();
  await tick(0);
  expect(phone.questions).toBe(1);

  // The mock still reports the permission as missing, so the unchanged count shows that a restart
  // doesn't repeat the question.
  const next = await first.restart();
  start(next);
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  await next.tick(0);
  expect(phone.questions).toBe(1);
});

it("ignores push messages while no user is signed in", async () => {
  const data = { version: "1" };
  expect(await getDataToShow({ data })).toBeUndefined();
  // Credentials of `null` mean signed out, whereas a non-empty string, even "{}", counts as signed
  // in.
  phone.credentials = "{}";
  expect(await getDataToShow({ data })).toBe(data);
});
