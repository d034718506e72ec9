/*
 * Tests the lists of allowed and blocked IP addresses. While an address is allowed, the list of
 * blocked ones shows a warning, and its button opens a dialog that clears the allowed ones. The
 * flows about that warning therefore add an allowed address first. The flow with two-factor
 * authentication blocks, renames and deletes an address, and enters a code for each of these
 * steps.
 */
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

const OWN_IP = "127.0.0.1";
/**
 * This IPv6 address is from the range that is reserved for documentation.
 */
const CAFE_IP = "2001:db8::1";
const UPDATE = "accounts.ip_settings.update";
const CLEAR = "accounts.ip_settings.clear";

runInEachLayout(() => {
  flow(
    "the app warns the user that allowing an IP address disables the list of blocked addresses",
    async ({ fundedUser, server, device, layout }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("security");
      await fundedUser.pressAt("allow-ip-btn");
      await fundedUser.sees("allowedIpList.empty.title");
      await fundedUser.press("secureSettings.ipList.addButton");
      await fundedUser.sees("secureSettings.ipList.dangerAllowListText");
      await fundedUser.write("secureSettings.ipList.labelIpName", "Home");
      // Three parts instead of four make an invalid address, so the button must bring up an error
      // instead of adding it.
      await fundedUser.write("secureSettings.ipList.labelIp", "127.0.0", { exact: true });
      await fundedUser.press("secureSettings.ipList.addButton");
      await fundedUser.sees("errors.invalidIpAddress");
      await fundedUser.write("secureSettings.ipList.labelIp", OWN_IP, { exact: true });
      await fundedUser.seesNoMore("errors.invalidIpAddress");
      await fundedUser.press("secureSettings.ipList.addButton");
      await fundedUser.press(OWN_IP);
      await fundedUser.write("secureSettings.ipList.labelIpName", "Office");
      // The second click must not send the change again. Waiting for the new name makes sure that
      // the change has arrived before the calls are counted.
      await device.page.getByTestId("save-ip-btn").dblclick();
      await fundedUser.sees("Office");
      expect(server.control.calls(UPDATE)).toHaveLength(1);

      await fundedUser.goBack();
      await fundedUser.pressAt("block-ip-btn");
      await fundedUser.sees("blockedIpList.warning", "blockedIpList.empty.title");
      await fundedUser.press("blockedIpList.action");
      // Switch to the other layout while the dialog is open: it has to stay open and work there.
      await device.resize(layout === "phone" ? "wide" : "phone");
      await fundedUser.press("cleanWhiteListModal.cancel");
      await fundedUser.press("blockedIpList.action");
      await device.resize(layout);
      // The first confirmation fails, and the user must be able to try again.
      server.control.fault({ target: CLEAR, kind: "error" });
      await fundedUser.press("cleanWhiteListModal.confirm");
      await fundedUser.sees("authErrorScreen.title");
      // On the phone, the dialog has to be opened again after the error. In the wide layout, it is
      // still there.
      if (layout === "phone") {
        await fundedUser.press("blockedIpList.action");
      }
      await fundedUser.press("cleanWhiteListModal.confirm");
      await fundedUser.seesNoMore("blockedIpList.warning");
    },
  );

  flow(
    "a user with two-factor authentication needs a code to block, rename and delete an IP address",
    async ({ twoFaUser }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("security");
      await twoFaUser.pressAt("block-ip-btn");
      await twoFaUser.press("secureSettings.ipList.addButton");
      await twoFaUser.sees("secureSettings.ipList.dangerText");
      await twoFaUser.write("secureSettings.ipList.labelIpName", "Café");
      await twoFaUser.write("secureSettings.ipList.labelIp", CAFE_IP, { exact: true });
      await twoFaUser.press("secureSettings.ipList.addButton");
      // After a wrong code, the prompt must still accept the right one without a new start.
      await twoFaUser.enterOneTimeCode("000000");
      await twoFaUser.sees("errors.twoFAIncorrect");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.press(CAFE_IP);
      await twoFaUser.write("secureSettings.ipList.labelIpName", "Library");
      await twoFaUser.press("secureSettings.ipList.save");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.press("Library");
      await twoFaUser.press("secureSettings.ipList.deleteButton");
      await twoFaUser.sees("deleteBlockedIpModal.text");
      await twoFaUser.press("deleteIpModal.confirm");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("blockedIpList.empty.title");
    },
  );
});

flow(
  "the user can reach the button below the warning about blocked IP addresses, even in a small window",
  async ({ fundedUser, device: { page } }) => {
    await fundedUser.returnAfter("minutes", "/addIp?type=white");
    await fundedUser.write("secureSettings.ipList.labelIpName", "Home");
    await fundedUser.write("secureSettings.ipList.labelIp", OWN_IP, { exact: true });
    await fundedUser.press("secureSettings.ipList.addButton");
    await fundedUser.sees(OWN_IP);
    await fundedUser.openApp("/blockedIps");
    await fundedUser.sees("blockedIpList.warning");
    // Shrink the window only after the warning has appeared. A height of 260 leaves little room,
    // so the button may have to be scrolled to.
    await page.setViewportSize({ width: 390, height: 260 });
    await fundedUser.canPress("secureSettings.ipList.addButton");
  },
);
