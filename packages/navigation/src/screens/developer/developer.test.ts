/*
 * Tests the developer tools against a test root with a fake device and server. `openApp` signs a
 * user in and starts recording server changes. The tests then act through `EnvironmentListState`
 * and `DebugPanelState`, and compare the stored data and the messages. Failures are simulated by
 * making the device's stores refuse to delete.
 */
import { KEY_VALUE_STORE_DELETE_ERROR } from "common";
import { createTestRoot } from "core/testing";
import { reaction } from "mobx";
import { expect, it } from "vitest";
import { DebugPanelState } from "./Debug/DebugPanelState";
import { EnvironmentListState } from "./ListEnvironment/EnvironmentListState";

/** Signs in to an app that knows two servers: the built-in one, and one that the developer has added. */
async function openApp({ isOnOwnServer = false } = {}) {
  const app = await createTestRoot();
  const { root, device } = app;
  const { configuration, flashMessage } = root;
  // The added server gets the same values as the current one, so the two differ only as entries in
  // the configuration.
  await configuration.createEnvironment(configuration.values);
  const ownServer = configuration.customEnvironments[0]?.id ?? "";
  // Has to happen before the sign-in, so that the user is signed in on the server that the test
  // starts with.
  if (isOnOwnServer) {
    await configuration.setEnvironment(ownServer);
  }
  await app.signIn("empty");
  // The reaction is created after the setup, and MobX doesn't call its effect for the initial
  // value, so the array holds only changes made by the test itself. An empty array means that the
  // server has stayed the same.
  const carriedOver: boolean[] = [];
  reaction(
    () => configuration.current,
    () => carriedOver.push(device.secrets.texts.has("auth2")),
  );
  return {
    ...app,
    ownServer,
    /** For each change of the server, `true` if the credentials for the previous server were still stored. */
    carriedOver,
    environments: new EnvironmentListState(root),
    panel: new DebugPanelState(root),
    getMessages: () => flashMessage.getMessages().map(({ title, text }) => [title, text]),
  };
}

type App = Awaited<ReturnType<typeof openApp>>;

// The boolean says whether the app starts on the developer's own server. Deleting the current
// server and selecting the built-in one only make sense from there.
it.each<[string, boolean, (app: App) => Promise<void>]>([
  ["selects their own server", false, ({ environments, ownServer }) => environments.select(ownServer)],
  ["selects the built-in server", true, ({ environments }) => environments.select()],
  ["deletes the current server", true, ({ environments, ownServer }) => environments.delete(ownServer)],
  ["clears the storage, which selects the built-in server", true, ({ panel }) => panel.clearPlainStorage()],
])("signs the user out before changing the server if the developer %s", async (_, isOnOwnServer, change) => {
  const app = await openApp({ isOnOwnServer });
  const { carriedOver, device, getMessages, root, server } = app;
  // Stored secrets can't be deleted now, so the sign-out fails. The server must then stay the
  // same, and the user must be told why.
  device.secrets.failure = { kind: KEY_VALUE_STORE_DELETE_ERROR };
  await change(app);
  expect([carriedOver, getMessages()]).toEqual([
    [],
    [["The server was not changed", "The sign-out has failed."]],
  ]);

  device.secrets.failure = undefined;
  // Starts the change twice at once, as a double tap would. The second call has to be ignored, so
  // one entry is expected. It also shows that the failed attempt before didn't block later ones.
  await Promise.all([change(app), change(app)]);
  // `false` means that the credentials were gone when the server changed. Each change ends on the
  // other server: starting on their own one (`true`) ends on the default one, and the reverse.
  expect([carriedOver, root.configuration.current.isDefault]).toEqual([[false], isOnOwnServer]);
  expect(getMessages().filter(([title]) => title === "The server was not changed")).toEqual([]);
  expect(server.calls().map(({ name }) => name)).toContain("sessions.delete");
});

it("keeps the user signed in if the developer deletes a server that isn't in use", async () => {
  const { environments, ownServer, root } = await openApp();
  // The built-in server is in use here, so `delete` skips the `ServerSwitcher` and no sign-out
  // takes place.
  await environments.delete(ownServer);
  expect([root.configuration.customEnvironments, root.appStateHelper.isReadyToShowUserInterface]).toEqual([
    [],
    true,
  ]);
});

it("shows which stored data the developer has cleared, and which couldn't be cleared", async () => {
  const { device, getMessages, panel } = await openApp();
  // Removes what the setup has stored, so that the expected keys are exactly the two set here.
  device.preferences.texts.clear();
  device.preferences.texts.set("filterOption", '"all"').set("checkVersion", "1.0.0|0");
  await panel.showPlainStorage();
  expect(panel.plainStorage).toEqual({ filterOption: '"all"', checkVersion: "1.0.0|0" });
  const failure = { kind: KEY_VALUE_STORE_DELETE_ERROR, description: "Locked" };
  device.preferences.failure = failure;
  await panel.clearPlainStorage();
  device.preferences.failure = undefined;
  await panel.clearPlainStorage();
  expect(device.preferences.texts.size).toBe(0);

  // Only the key "device" fails, which tests a partial failure. `call` keeps `this` bound to the
  // store for the other keys.
  const { delete: forget } = device.secrets;
  device.secrets.delete = async (key) =>
    key === "device" ? { success: false, left: failure } : forget.call(device.secrets, key);
  await panel.clearSecureStorage();
  device.secrets.delete = forget;
  await panel.clearSecureStorage();
  expect(device.secrets.texts.size).toBe(0);
  // The last message names all eight keys, although only "device" was left after the first
  // attempt.
  expect(getMessages()).toEqual([
    ["Plain storage not cleared", "Locked"],
    ["Plain storage cleared", "Deleted keys are: filterOption, checkVersion"],
    ["Secure store not cleared", "Keys that are still there: device"],
    [
      "Secure store cleared",
      "Deleted keys are: auth, auth2, identity, identity2, device, biometricSettings, hasRemoteChannel, twoFaSecret",
    ],
  ]);
});
