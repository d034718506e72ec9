import { expect, it } from "vitest";
import { getAddIpFaqLink } from "./urlLinks";

it("explains each list of IP addresses on a page of its own", () => {
  expect(getAddIpFaqLink("white")).toMatch(
    /^https:\/\/.+\/faq\/how-to-add-an-ip-address-to-the-allowed-ips-list\/$/,
  );
  expect(getAddIpFaqLink("black")).toContain("blocked-ips-list");
});
