import { expect, it } from "vitest";
import { getAddIpFaqLink } from "./urlLinks";

it("has a separate help page for each list of IP addresses", () => {
  expect(getAddIpFaqLink("white")).toMatch(
    /^https:\/\/.+\/faq\/how-to-add-an-ip-address-to-the-allowed-ips-list\/$/,
  );
  expect(getAddIpFaqLink("black")).toContain("blocked-ips-list");
});
