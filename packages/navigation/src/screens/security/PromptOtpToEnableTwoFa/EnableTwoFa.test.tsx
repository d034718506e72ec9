import { TwoFaProviderKind } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const { Common, Telegram } = TwoFaProviderKind;
const SECRET = "JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP";

async function openFirstCode(providerKind: TwoFaProviderKind, bot: "started" | "blocked") {
  const phone = await renderPhoneLayout("demo");
  phone.server.account({ account: "demo", patch: { telegram_uid: "1" } });
  phone.server.telegram({ account: "demo", bot });
  await act(() => phone.root.otp.setTelegramChannel());
  phone.reset("Root", { name: "PromptOtpToEnableTwoFa", params: { providerKind, secret: SECRET } });
  await phone.settle();
  return phone;
}

it.each([
  ["shows no message if Telegram sends the first code", "started", []],
  ["reports an error if Telegram can't send the first code", "blocked", ["Something went wrong. Try later"]],
] as const)("%s", async (_, bot, titles) => {
  const { root, server } = await openFirstCode(Telegram, bot);
  expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(titles);
});

it.each([
  ["adds Telegram after its first code", Telegram, [{ add_to_channels: [Telegram] }]],
  [
    "removes Telegram if the user has chosen another provider in the meantime",
    Common,
    [{ add_to_channels: [] }, { delete_from_channels: [Telegram] }],
  ],
] as const)("%s", async (_, providerKind, changes) => {
  const { root, server, settle, type } = await openFirstCode(providerKind, "started");
  await act(() => root.otp.requestOptToTelegram(SECRET));
  const [code = ""] = server.telegram({ account: "demo" }).codes;
  type("2fa-input", code);
  await settle();
  const [, ...sent] = server.calls("accounts.totp.channels.set");
  expect(sent.map(({ params }) => params)).toEqual(changes);
  expect(root.twoFaSettingsState.channels).toEqual([providerKind]);
});
