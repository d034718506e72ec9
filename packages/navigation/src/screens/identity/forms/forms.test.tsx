/*
 * Checks that submitting an address form before its saved record has arrived changes only the
 * typed field.
 */
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const RECORDS = "accounts.data.get.list";
const HOME = { country: "Peru", city: "Cusco", street: "Jirón 1", index: "08001" };

it("keeps saved fields that had not loaded yet when the user submitted the form", async () => {
  const { root, server, reset, settle, type, click } = await openPhone();
  await root.tovrinWalletJsonRpcClient.call("accounts.data.create", { type: "address", data: HOME });
  // Has to come before the form opens, or the saved address could load before the submit. Calling
  // the returned function releases the answer.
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
