/*
 * Checks the order and number of notifications about navigation changes, and that the install
 * referrer is fetched once and then reused. The first two tests record what listeners receive and
 * compare the whole list, so a surplus notification fails as well as a missing one.
 */
import { autorun } from "mobx";
import { expect, it, vi } from "vitest";
import { type Either, error, success, UNKNOWN_ERROR } from "../basics";
import {
  AuthStackNavigationImpl,
  InstallReferrerIdentificationService,
  NavigationContainerStateImpl,
  parseInstallReferrer,
} from ".";

it("updates the current stack of screens before it notifies listeners of the change", () => {
  const state = new NavigationContainerStateImpl<string[]>();
  const seen: unknown[] = [];
  const sent: unknown[] = [];
  // `autorun` runs at once and again after each change, so `seen` starts with the initial
  // `undefined`.
  autorun(() => seen.push(state.latestState));
  state.updates.listen((list) => sent.push([list, state.latestState === list]));
  const list = ["wallets", "menu"];
  state.setState(list);
  state.setState();
  expect(seen).toEqual([undefined, list, undefined]);
  expect(sent).toEqual([[list, true]]);
});

it("notifies listeners only if the visible sign-in screen has changed", () => {
  // The method can be detached from its object because it is an arrow function that keeps `this`.
  const { setAuthStackRoute, updates } = new AuthStackNavigationImpl();
  const sent: unknown[] = [];
  updates.listen((route) => sent.push(route));
  const routes = [{ name: "Welcome" }, { name: "CheckPin" }];
  setAuthStackRoute({ index: 0, routes });
  setAuthStackRoute({ index: 0, routes: routes.slice(0, 1) });
  setAuthStackRoute({ index: 1, routes });
  // An empty stack gives `undefined`, which is sent. The next call, without a state, gives
  // `undefined` again and stays silent.
  setAuthStackRoute({ routes: [] });
  setAuthStackRoute();
  expect(sent).toEqual(["Welcome", "CheckPin", undefined]);
});

it.each<[Either<string>, string, object]>([
  [
    success("utm_source=friend%20link&utm_medium=organic"),
    "utm_source=friend%20link&utm_medium=organic",
    { utm_source: "friend link", utm_medium: "organic" },
  ],
  [error({ kind: UNKNOWN_ERROR }), "", {}],
])("requests the install referrer only once, and parses the answer %j", async (answer, text, campaign) => {
  const getInstallReferrer = vi.fn(async () => answer);
  const service = new InstallReferrerIdentificationService(
    { nativeGooglePlayInstallReferrerProvider: { getInstallReferrer } },
    parseInstallReferrer,
  );
  // Starts the request without waiting. The later calls share its result, which is "" after an
  // error.
  service.subscribe();
  expect(await service.getInstallReferrer()).toBe(text);
  expect(await service.identify()).toEqual(campaign);
  expect(getInstallReferrer).toHaveBeenCalledTimes(1);
});
