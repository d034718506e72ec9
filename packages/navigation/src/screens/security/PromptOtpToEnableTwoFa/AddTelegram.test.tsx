/*
 * Checks what happens when a user who already has a second factor adds Telegram, from the code
 * screen to the resulting channels, messages and route. `openCodeScreen` prepares the account and
 * the bot before it opens the screen, and each test then enters a code.
 */
import { TwoFaProviderKind } from "api";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const { Common, Telegram } = TwoFaProviderKind;
const USER = "demo2fa";
const SUCCESS = "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage";
const SILENT_BOT = "error.unableSendTelegram.title";

async function openCodeScreen(bot: "started" | "blocked") {
  const phone = await renderPhoneLayout(USER);
  const { root, server, reset, settle, type } = phone;
  // Telegram is linked to the account in each case, so only the state of the bot differs.
  server.account({ account: USER, patch: { telegram_uid: "1" } });
  server.telegram({ account: USER, bot });
  reset("Root", { name: "PromptOtpToEnableTwoFa", params: { providerKind: Telegram } });
  await settle();
  return {
    ...phone,
    async enterCode() {
      type("2fa-input", server.code({ account: USER }).code);
      await settle();
    },
    // The order matches the expected outcomes below: the server's channels, the message titles and
    // the top route.
    getOutcome: () => [
      Object.keys(server.account({ account: USER }).totp_settings.channels ?? {}),
      root.flashMessage.getMessages().map(({ title }) => title),
      phone.getStack()?.at(-1),
    ],
  };
}

it("adds Telegram after a code from the current provider, and only then lets the bot send codes", async () => {
  const { server, enterCode } = await openCodeScreen("started");
  // Opening the screen must not make the bot send anything, because the code has to come from the
  // current provider.
  expect(server.calls("accounts.totp.channels.send_code")).toEqual([]);
  await enterCode();
  // The `$` keeps `accounts.totp.set` but drops longer names such as `accounts.totp.settings.set`.
  const changes = server.calls().filter(({ name }) => /^accounts\.totp\.(set$|channels)/.test(name));
  expect(changes.map(({ name, params }) => [name, params])).toEqual([
    ["accounts.totp.set", { code: expect.any(String), utc_2fa: expect.any(String), channel: Telegram }],
    ["accounts.totp.channels.set", { add_to_channels: [Common, Telegram] }],
    ["accounts.totp.channels.send_code", { check_throttle: true }],
  ]);
});

// With a blocked bot, only `Common` may remain, and the user returns to `LinkAuthenticator`.
it.each([
  ["reports that Telegram was added", "started", [[Common, Telegram], [SUCCESS], "ShowTwoFaSettings"]],
  [
    "removes Telegram again if the bot can't send codes",
    "blocked",
    [[Common], [SILENT_BOT], "LinkAuthenticator"],
  ],
] as const)("%s", async (_, bot, outcome) => {
  const { enterCode, getOutcome } = await openCodeScreen(bot);
  await enterCode();
  expect(getOutcome()).toEqual(outcome);
});
