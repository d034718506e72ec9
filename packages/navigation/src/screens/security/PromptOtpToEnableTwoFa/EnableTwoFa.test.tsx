import { TwoFaProviderKind } from "api";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const { Telegram } = TwoFaProviderKind;

it.each([
  ["comes", false, []],
  ["doesn't come", true, ["Something went wrong. Try later"]],
])("asks Telegram for the first code, and says when it %s", async (_, isFailing, titles) => {
  const { root, server, reset, settle } = await openPhone("demo");
  server.account({ account: "demo", patch: { telegram_uid: "1" } });
  server.telegram({ account: "demo", bot: isFailing ? "blocked" : "started" });
  const params = { providerKind: Telegram, secret: "JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP" };
  reset("Root", { name: "PromptOtpToEnableTwoFa", params });
  await settle();
  expect(server.calls("accounts.totp.channels.send_code")).toHaveLength(1);
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(titles);
});
