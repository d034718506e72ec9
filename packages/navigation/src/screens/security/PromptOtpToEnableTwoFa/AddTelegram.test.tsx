import { TwoFaProviderKind } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const { Common, Telegram } = TwoFaProviderKind;
const USER = "demo2fa";
const SUCCESS = "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage";
const SILENT_BOT = "error.unableSendTelegram.title";

async function openCode(bot: "started" | "blocked") {
  const phone = await renderPhoneLayout(USER);
  const { root, server, reset, settle, type } = phone;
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
    getOutcome: () => [
      Object.keys(server.account({ account: USER }).totp_settings.channels ?? {}),
      root.flashMessage.getMessages().map(({ title }) => title),
      phone.getStack()?.at(-1),
    ],
  };
}

it("adds Telegram after a code from the current provider, and only then lets the bot send codes", async () => {
  const { server, enterCode } = await openCode("started");
  expect(server.calls("accounts.totp.channels.send_code")).toEqual([]);
  await enterCode();
  const changes = server.calls().filter(({ name }) => /^accounts\.totp\.(set$|channels)/.test(name));
  expect(changes.map(({ name, params }) => [name, params])).toEqual([
    ["accounts.totp.set", { code: expect.any(String), utc_2fa: expect.any(String), channel: Telegram }],
    ["accounts.totp.channels.set", { add_to_channels: [Common, Telegram] }],
    ["accounts.totp.channels.send_code", { check_throttle: true }],
  ]);
});

it.each([
  ["accounts.totp.set", "started", 1],
  ["accounts.totp.channels.send_code", "started", 1],
  ["accounts.totp.set", "blocked", 0],
  ["accounts.totp.channels.send_code", "blocked", 0],
  ["accounts.totp.channels.set", "blocked", 0],
] as const)(
  "reports whether Telegram was set up, even if the connection was lost during %s (bot: %s)",
  async (method, bot, codes) => {
    const { server, network, connect, settle, enterCode, getOutcome } = await openCode(bot);
    const release = server.hold(method);
    await enterCode();
    act(() => network.disconnect());
    await settle();
    release();
    await act(connect);
    await settle();
    expect(getOutcome()).toEqual(
      bot === "started"
        ? [[Common, Telegram], [SUCCESS], "ShowTwoFaSettings"]
        : [[Common], [SILENT_BOT], "LinkAuthenticator"],
    );
    expect(server.telegram({ account: USER }).codes).toHaveLength(codes);
  },
);

it.each(["after", "before"])(
  "removes Telegram again if the bot is blocked, even if the user left the screen %s the connection was lost",
  async (order) => {
    const { server, network, connect, settle, reset, enterCode, getOutcome } = await openCode("blocked");
    const release = server.hold("accounts.totp.channels.send_code");
    await enterCode();
    if (order === "before") {
      reset("Root");
      await settle();
    }
    act(() => network.disconnect());
    await settle();
    if (order === "after") {
      reset("Root");
      await settle();
    }
    release();
    expect(getOutcome()[0]).toEqual([Common, Telegram]);
    await act(connect);
    await settle();
    expect(getOutcome()[0]).toEqual([Common]);
  },
);
