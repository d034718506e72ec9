/*
 * Drives the residential address form through the rendered phone layout, against a test server
 * whose answers can be held back or made to fail. Both tests check what reaches the server when a
 * submit overlaps with a slow or lost answer.
 */
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const RECORDS = "accounts.data.get.list";
const HOME = { country: "Peru", city: "Cusco", street: "Jirón 1", index: "08001" };

// The list request must be held before the form opens, so that the submit happens while the saved
// address is still unknown. Only the city may then change, from Cusco to Lima.
it("doesn't delete saved fields if the user submits the form before the saved data has loaded", async () => {
  const { root, server, reset, settle, type, click } = await renderPhoneLayout();
  await root.tovrinWalletJsonRpcClient.call("accounts.data.create", { type: "address", data: HOME });
  const answer = server.hold(RECORDS);
  reset("PromptResidentialAddress");
  await settle();
  type("verif_address_city", "Lima");
  await click("address_next_btn");
  answer();
  await settle();
  const saved = await root.tovrinWalletJsonRpcClient.call(RECORDS, {});
  expect(saved).toMatchObject({ right: { items: [{ data: { ...HOME, city: "Lima" } }] } });
});

// The second press finds Lima already saved, so nothing differs from the typed text and the form
// moves on. The count of create calls therefore stays at 1.
it("saves an address only once, even if the answer is lost and the user presses the button again", async () => {
  const { server, network, reset, settle, type, click, getStack } = await renderPhoneLayout();
  reset("PromptResidentialAddress");
  await settle();
  type("verif_address_city", "Lima");
  server.hold("accounts.data.create");
  await click("address_next_btn");
  // After the reconnection, let the form's first request fail. The form then doesn't know that the address was saved.
  server.failNext(RECORDS);
  act(() => network.cut());
  await settle(5000);
  expect(getStack()).toEqual(["PromptResidentialAddress"]);
  await click("address_next_btn");
  expect([getStack()?.at(-1), server.calls("accounts.data.create").length]).toEqual(["ListDocuments", 1]);
});
