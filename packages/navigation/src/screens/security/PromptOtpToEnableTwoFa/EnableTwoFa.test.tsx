/*
 * Runs the first-code screen against a simulated server and checks the messages, the order of the
 * calls and the resulting state. Each test opens the screen with Telegram already set as a
 * channel, as an unfinished setup would leave it. The tests that go on to enable a provider then
 * enter a code through the returned `enterCode`.
 */
import { TwoFaProviderKind } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const { Common, Telegram } = TwoFaProviderKind;
const SECRET = "JBMRJ6EKCWZR0FQOGWITP2VPTILP1DCI";

async function openFirstCodeScreen(providerKind: TwoFaProviderKind, bot: "started" | "blocked") {
  const phone = await renderPhoneLayout("demo");
  phone.server.account({ account: "demo", patch: { telegram_uid: "1" } });
  phone.server.telegram({ account: "demo", bot });
  // Telegram has to be active before the screen opens, because the tests for the other provider
  // check its removal.
  await act(() => phone.root.otp.setTelegramChannel());
  phone.reset("Root", { name: "PromptOtpToEnableTwoFa", params: { providerKind, secret: SECRET } });
  await phone.settle();
  return {
    ...phone,
    async enterCode() {
      // The code comes through Telegram even when `Common` is being enabled. This works because it
      // is requested for the same `SECRET` that the screen received.
      await act(() => phone.root.otp.requestOptToTelegram(SECRET));
      phone.type("2fa-input", phone.server.telegram({ account: "demo" }).codes[0] ?? "");
      await phone.settle();
    },
  };
}

it.each([
  ["shows no message if Telegram sends the first code", "started", []],
  ["reports an error if Telegram can't send the first code", "blocked", ["Something went wrong. Try later"]],
] as const)("%s", async (_, bot, titles) => {
  const { root, server } = await openFirstCodeScreen(Telegram, bot);
  expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(titles);
});

const CHANNELS = "accounts.totp.channels.set";
const ENABLE = "accounts.totp.set";

it.each([
  ["adds Telegram after its first code", Telegram, [[ENABLE], [CHANNELS, { add_to_channels: [Telegram] }]]],
  [
    "removes Telegram before it enables another provider",
    Common,
    [[CHANNELS, { delete_from_channels: [Telegram] }], [ENABLE], [CHANNELS, { add_to_channels: [] }]],
  ],
] as const)("%s", async (_, providerKind, changes) => {
  const { root, server, enterCode } = await openFirstCodeScreen(providerKind, "started");
  // The setup has already called the server, so only the calls after this point are compared.
  const before = server.calls().length;
  await enterCode();
  const sent = server.calls().slice(before);
  // Calls to `ENABLE` are reduced to their name, because their parameters contain the code. Calls
  // to `CHANNELS` keep their parameters, which tell a removal from an addition.
  expect(
    sent.flatMap(({ name, params }) =>
      name === ENABLE ? [[name]] : name === CHANNELS ? [[name, params]] : [],
    ),
  ).toEqual(changes);
  expect(root.twoFaSettingsState.channels).toEqual([providerKind]);
});

it("enables a provider even if the server refuses to remove Telegram", async () => {
  const { root, server, enterCode } = await openFirstCodeScreen(Common, "started");
  // For `Common`, the next call to `CHANNELS` is the removal that comes before `ENABLE`, so that
  // is the one that fails.
  server.failNext(CHANNELS);
  await enterCode();
  expect(server.calls(ENABLE)).toHaveLength(1);
  expect(root.accountStore.account?.tfa).toBe(true);
});
