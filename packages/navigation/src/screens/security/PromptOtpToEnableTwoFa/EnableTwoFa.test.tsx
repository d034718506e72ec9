import { TwoFaProviderKind } from "api";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const { Telegram } = TwoFaProviderKind;

it.each([
  ["shows no message if Telegram sends the first code", "started", []],
  ["reports an error if Telegram can't send the first code", "blocked", ["Something went wrong. Try later"]],
] as const)("%s", async (_, bot, titles) => {
  const { root, server, reset, settle } = await renderPhoneLayout("demo");
  server.account({ account: "demo", patch: { telegram_uid: "1" } });
  server.telegram({ account: "demo", bot });
  const params = { providerKind: Telegram, secret: "JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP" };
  reset("Root", { name: "PromptOtpToEnableTwoFa", params });
  await settle();
  expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(titles);
});
