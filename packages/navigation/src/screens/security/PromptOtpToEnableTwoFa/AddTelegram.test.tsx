import { TwoFaProviderKind } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const { Common, Telegram } = TwoFaProviderKind;
const USER = "demo2fa";
const SUCCESS = "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage";
const SILENT_BOT = "error.unableSendTelegram.title";

async function openCode(bot: "started" | "blocked") {
  const phone = await openPhone(USER);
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
      Object.keys(server.account({ account: USER }).totp_settings.channels),
      root.flashMessage.getMessages().map(({ title }) => title),
      phone.getStack()?.at(-1),
    ],
  };
}

it.each([
  ["accounts.totp.set", "started"],
  ["accounts.totp.channels.send_code", "started"],
  ["accounts.totp.set", "blocked"],
  ["accounts.totp.channels.send_code", "blocked"],
  ["accounts.totp.channels.set", "blocked"],
] as const)(
  "keeps what works, though the connection dies during %s with a bot that is %s",
  async (method, bot) => {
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
  },
);
