/*
 * Fills in the identity form while the connection drops, the server rejects a request, the user
 * clicks twice and the layout changes. It then reads the stored records through a separate
 * session, so the result doesn't depend on what the app displays. Each disturbance has to be set
 * up just before the step that it should hit.
 */
import type { JsonRpcMethod } from "api";
import { signIn } from "sandbox/src/testing";
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

const ADA = { first_name: "Ada", last_name: "Lovelace", birthday: "1990-12-10" };
const HOME = { country: "Peru", city: "Lima", street: "Jirón 1", index: "" };
const RECORDS = "accounts.data.get.list";

/**
 * The test IDs differ between the layouts, so the flow uses `layout` as the key before the resize
 * and `turned` after it.
 */
const BUTTONS = {
  phone: {
    name: "pers_info_next_btn",
    country: "verif_adress_country_list",
    address: "address_next_btn",
  },
  wide: {
    name: "verif_next_btn_personal_info",
    country: "verif_address_country_list",
    address: "verif_next_btn_address",
  },
};

runInEachLayout(() => {
  flow(
    "the user doesn't have to enter their name and address again if the connection fails or the layout changes",
    async ({ newUser, layout, device, server }) => {
      const { control } = server;
      control.account({ account: "ada", patch: { settings: { verification_required: true } } });
      const count = (method: JsonRpcMethod) => control.calls(method).length;
      await newUser.returnAfter("minutes");
      await newUser.open("profile");
      if (layout === "phone") {
        await newUser.press("profileSettingsScreen.verification.verifiedStatusRequired");
      }
      await newUser.pressAt("verif_name");
      await newUser.pressAt(BUTTONS[layout].name);
      await newUser.sees("profileSettingsScreen.verificationError");
      await newUser.write("profileSettingsScreen.verificationPlaceholderFirst", ADA.first_name);
      // Counted before the connection drops, so that a higher count proves that the app has
      // reconnected and loaded the records again. The first name is written before this and the
      // last name after it, and both have to be in the final record.
      const loads = count(RECORDS);
      control.disconnect();
      await expect.poll(() => count(RECORDS)).toBeGreaterThan(loads);
      await newUser.write("profileSettingsScreen.verificationPlaceholderSecond", ADA.last_name);
      await newUser.write("profileSettingsScreen.verification.personInfo.birthDateLabel", "19901210");
      control.fault({ target: "accounts.data.create", kind: "error" });
      await newUser.pressAt(BUTTONS[layout].name);
      await newUser.sees("authErrorScreen.title");
      // Keeps the request unanswered during the double click, so the second click comes while the
      // first request is still pending.
      const answer = control.hold("accounts.data.create");
      await device.page.getByTestId(BUTTONS[layout].name).dblclick();
      answer();

      await newUser.write("profileSettingsScreen.verification.address.city", HOME.city);
      await newUser.pressAt(BUTTONS[layout].country);
      await newUser.write("profileVerification.selectCountry.search.placeholder", "per");
      await newUser.press(HOME.country);
      await newUser.write("profileSettingsScreen.verification.address.street", HOME.street);
      // The street and city are entered in one layout and submitted in the other.
      const turned = layout === "wide" ? "phone" : "wide";
      await device.resize(turned);
      await newUser.pressAt(BUTTONS[turned].address);

      const session = await signIn(server, "ada");
      const read = async () => (await session.call(RECORDS, {})).items.map(({ data }) => data);
      await expect.poll(read).toEqual([ADA, HOME]);
      // One rejected and one accepted call for the name, and one for the address. If the double
      // click sent the name twice, there would be four.
      expect(count("accounts.data.create")).toBe(3);
    },
  );
});
