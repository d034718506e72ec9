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
