/*
 * Pins the help pages that `getAddIpFaqLink` returns for "white", the allowed list, and "black",
 * the blocked one.
 */
import { expect, it } from "vitest";
import { getAddIpFaqLink } from "./urlLinks";

it("has separate help pages for the lists of allowed and blocked IP addresses", () => {
  expect(getAddIpFaqLink("white")).toMatch(
    /^https:\/\/.+\/faq\/how-to-add-an-ip-address-to-the-allowed-ips-list\/$/,
  );
  expect(getAddIpFaqLink("black")).toContain("blocked-ips-list");
});
