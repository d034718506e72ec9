/*
 * Renders the phone layout, opens the receive screen as if the user had just come back from
 * paying, then opens a transaction and checks that the message is gone.
 */
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const MESSAGE = "Waiting for confirmation";

it("hides the message about a purchase when a notification opens another screen", async () => {
  const { show, server, sees } = await renderPhoneLayout("demo");
  const wallet = server.wallets({ account: "demo" }).find(({ currency }) => currency === "BTC");
  const { address, network } = wallet?.addresses[0] ?? {};
  // `messageAfterBrowser` is what makes the message appear.
  await show("ShowQrToReceiveCrypto", {
    walletId: wallet?.id,
    address,
    addressNetwork: network,
    addressCurrency: wallet?.currency,
    depositType: 1,
    messageAfterBrowser: true,
  });
  expect(sees(MESSAGE)).toBe(true);
  await show("ShowTransaction", { id: "1" });
  expect(sees(MESSAGE)).toBe(false);
});
