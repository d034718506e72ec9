import { act } from "react";
import { expect, it } from "vitest";
import { openPhone } from "../../../testing/openPhone";

const RECORDS = "accounts.data.get.list";
const HOME = { country: "Peru", city: "Cusco", street: "Jirón 1", index: "08001" };

it("empties nothing of what had not arrived when the user was done", async () => {
  const { root, server, reset, settle, find, click } = await openPhone();
  await root.tovrinWalletJsonRpcClient.call("accounts.data.create", { type: "address", data: HOME });
  const answer = server.hold(RECORDS);
  reset("PromptResidentialAddress");
  await settle();
  const city = find("verif_address_city");
  act(() => {
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(city, "Lima");
    city.dispatchEvent(new Event("input", { bubbles: true }));
  });
  await click("address_next_btn");
  answer();
  await settle();
  const saved = await root.tovrinWalletJsonRpcClient.call(RECORDS, {});
  expect(saved).toMatchObject({ right: { items: [{ data: { ...HOME, city: "Lima" } }] } });
});
