/*
 * Tests the notification switches against a test server with a simulated clock. The first tests
 * cover the conversion between server settings and switches, and the rules for toggling. The
 * others follow the timing of saves: changes are collected for 1000 ms, sent as one complete set
 * of settings, and then confirmed or rolled back. `open` prepares a signed-in app with loaded
 * settings, and `getSaves` shows what was sent afterwards.
 */
import type { LogSettings } from "api";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { NotificationSettingsState } from "./NotificationSettingsState";
import { settingsToState, stateToSettings } from "./notificationPreferences";
import { allMessages, notificationSections } from "./notificationSections";

/**
 * The arguments are the messages that are switched off, so `group()` means that the whole section
 * is on.
 */
const group = (...exclude_messages: string[]) => ({ exclude: false, exclude_messages, log_level: 10 });
/**
 * Every notification is on and Telegram is off. The tests below expect the server to start with
 * these settings.
 */
const ALL: LogSettings = {
  exclude: false,
  groups: { auth: group(), transactions: group(), settings: group() },
  use_telegram: false,
};
/**
 * All ids of the transactions section, needed where that whole section is expected to be off.
 */
const TRANSACTION_MESSAGES = [
  "wallet_deposit",
  "withdrawal_request",
  "withdrawal_completed",
  "exchange_completed",
];
/**
 * The one form in which "everything off" is written, whichever way the server expressed it before.
 */
const NOTHING: LogSettings = { exclude: true, groups: {}, use_telegram: false };
/**
 * Returns an array, because `toggle` and `getIsActive` take lists even for a single type.
 */
const pick = (...ids: string[]) => allMessages.filter(({ id }) => ids.includes(id));
const [signIn, deposit] = [pick("login_success"), pick("wallet_deposit")];

/**
 * Loading also schedules a save. The tick of 1000 ms lets that save run before the calls are
 * counted, so it can't show up in `getSaves`.
 */
async function open() {
  const app = await createTestRoot();
  await app.signIn();
  const state = new NotificationSettingsState(app.root, () => false);
  await state.refreshSettings();
  await app.tick(1000);
  const before = app.server.calls().length;
  return {
    ...app,
    state,
    /** Returns the settings that the app has sent to the server since the first load. */
    getSaves: () =>
      app.server
        .calls()
        .slice(before)
        .filter(({ name }) => name === "logs.update_settings")
        .map(({ params }) => (params as { settings: LogSettings }).settings),
  };
}

it.each<[string, LogSettings, LogSettings]>([
  ["everything is switched off", { ...ALL, exclude: true, use_telegram: true }, NOTHING],
  [
    "all groups are switched off",
    { ...ALL, groups: { auth: { ...group(), exclude: true } }, use_telegram: true },
    NOTHING,
  ],
  [
    "they are incomplete or contain unknown values",
    {
      ...ALL,
      groups: { auth: { ...group("new_message", "2fa_enabled"), log_level: 40 }, settings: group() },
    },
    {
      ...ALL,
      groups: {
        auth: group("2fa_enabled"),
        transactions: group(...TRANSACTION_MESSAGES),
        settings: group(),
      },
    },
  ],
])("converts the server's settings to switches and back if %s", (_, loaded, written) => {
  // In the last case, the unknown "new_message" disappears, the log level 40 becomes 10, and the
  // missing transactions group counts as off, so all four of its messages are written as excluded.
  expect(stateToSettings(settingsToState(loaded))).toEqual(written);
});

it("switches all notifications, a whole section or a single type of notification on and off", async () => {
  const { state } = await open();
  const [auth] = notificationSections;
  state.toggleTelegram();
  // Switching off the last notification has to switch off Telegram as well.
  state.toggle(allMessages);
  expect([state.getIsActive(allMessages), state.getIsTelegramActive()]).toEqual([false, false]);
  state.toggle(signIn);
  expect([state.getIsActive(auth?.messages ?? []), state.getIsActive(deposit)]).toEqual([true, false]);
  // Sign-in is the only type that is on, so this press switches the section off and leaves nothing
  // on. That is why the Telegram switch then has to turn on all notifications again.
  state.toggle(auth?.messages ?? []);
  state.toggleTelegram();
  expect(allMessages.every((message) => state.getIsActive([message]))).toBe(true);
  expect(state.getIsTelegramActive()).toBe(true);
});

it("saves several changes with one request, and sends no request if the changes cancel each other out", async () => {
  const { state, getSaves, tick } = await open();
  state.toggle(signIn);
  state.toggle(deposit);
  await tick(900);
  // The timer started with the first change and isn't restarted by later ones. It fires at 900 +
  // 100 = 1000 ms, when sign-in is back on and only the deposit differs.
  state.toggle(signIn);
  await tick(100);
  const expected = { ...ALL, groups: { ...ALL.groups, transactions: group("wallet_deposit") } };
  expect(getSaves()).toEqual([expected]);
  // Two presses restore the saved settings. The save still runs after a second, but finds no
  // difference and sends nothing.
  state.toggle(signIn);
  state.toggle(signIn);
  await tick(5000);
  expect(getSaves()).toHaveLength(1);
});

it("restores the last saved settings if the server rejects a change", async () => {
  const { state, server, getSaves, tick } = await open();
  state.toggle(deposit);
  await tick(1000);
  server.failNext("logs.update_settings");
  state.toggle(signIn);
  await tick(1000);
  // Only the refused change is undone. The deposit was saved before, so it stays off.
  expect([state.getIsActive(signIn), state.getIsActive(deposit)]).toEqual([true, false]);
  await tick(5000);
  // After the rollback no save is waiting, so this sends nothing. The two requests are the
  // accepted one and the refused one.
  state.saveNow();
  expect(getSaves()).toHaveLength(2);
});

it.each([
  ["succeeds", false],
  ["fails", true],
])("shows what the server has saved if two saves overlap and the second one %s", async (_, isRefused) => {
  const { state, server, tick } = await open();
  // The first save leaves at 1000 ms and waits for 3000 ms, so it is still open when the second
  // one leaves at 2000 ms.
  server.fault({ target: "logs.update_settings", kind: "delay", ms: 3000 });
  state.toggle(deposit);
  await tick(1000);
  if (isRefused) {
    server.failNext("logs.update_settings");
  }
  state.toggle(signIn);
  await tick(5000);
  // Sign-in is on again only if its save was refused. The deposit stays off in both cases, because
  // the first save succeeded.
  expect([state.getIsActive(signIn), state.getIsActive(deposit)]).toEqual([isRefused, false]);
});

it("keeps changes that the user makes while older settings are being saved or loaded", async () => {
  const { state, server, getSaves, tick } = await open();
  server.ignoreNext("logs.update_settings");
  state.toggle(signIn);
  await tick(1000);
  state.toggle(deposit);
  // The loaded settings must not replace the switches here, because one save has no answer yet and
  // another is scheduled.
  await state.refreshSettings();
  // Wait until the first save has timed out.
  await tick(60_000);
  expect([state.getIsActive(signIn), state.getIsActive(deposit)]).toEqual([false, false]);
  // Each save contains the complete settings, so the later request also carries the sign-in change
  // of the unanswered one.
  expect(getSaves().at(-1)?.groups).toMatchObject({
    auth: group("login_success"),
    transactions: group("wallet_deposit"),
  });
});

it("saves the last change immediately when the user leaves the screen", async () => {
  const { state, getSaves, tick } = await open();
  state.toggle(allMessages);
  state.saveNow();
  // The first call cleared the timer, so the second has nothing to save and the list keeps a
  // single entry.
  state.saveNow();
  await tick(5000);
  expect(getSaves()).toEqual([NOTHING]);
});
