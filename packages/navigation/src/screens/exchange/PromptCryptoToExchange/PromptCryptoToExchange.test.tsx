import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

it("lets the user exchange to a currency that they don't have, but not from it", async () => {
  const { show, sees } = await renderPhoneLayout("demo");
  const isOffered = async (isSourceRequested: boolean) => {
    await show("PromptCryptoToExchange", { walletIdFrom: "demo-1", isSourceRequested });
    return sees("Dogecoin");
  };
  // The user has no Dogecoin, so they can exchange to this currency but not from it.
  expect([await isOffered(true), await isOffered(false), await isOffered(true)]).toEqual([
    false,
    true,
    false,
  ]);
});
