import { expect } from "vitest";
import { flow } from "./harness";

flow("who turns a tablet in the middle of something goes on with it", async ({ fundedUser }) => {
  const { device } = fundedUser;
  await fundedUser.returnAfter("minutes");
  await fundedUser.open("receive");
  await fundedUser.press("Tether");
  await fundedUser.press("Ethereum (ERC-20)");
  await fundedUser.press("BNB Smart Chain (BEP-20)");
  const address = await device.page.getByText(/^0x/).innerText();
  await device.resize("wide");
  await fundedUser.sees("walletsScreen.totalBalance", address, "BNB Smart Chain (BEP-20)");
  await device.resize("phone");
  await fundedUser.sees(address, "BNB Smart Chain (BEP-20)");
});

flow("an amount stays when the device is turned", async ({ fundedUser, device }) => {
  await fundedUser.returnAfter("minutes");
  await fundedUser.open("exchange");
  await fundedUser.press("Bitcoin");
  await fundedUser.write("exchangeCrypto.to.label", "0.02");
  await expect.poll(() => device.page.url()).toContain("0.02");
  await device.resize("wide");
  await fundedUser.sees("exchangeCrypto.price");
  await fundedUser.goOn();
  await fundedUser.sees("0.001 BTC");
});
