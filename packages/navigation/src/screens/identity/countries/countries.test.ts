/*
 * Checks the country search against the real country data of a test root.
 */
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { PromptToSelectVerificationCountryBindingState } from "./PromptToSelectVerificationCountryBindingState";

it("finds countries by name or code, ignoring case and accents", async () => {
  const { root } = await createTestRoot();
  const state = new PromptToSelectVerificationCountryBindingState(root);
  const find = (query: string) => {
    state.search(query);
    return state.countries.map(({ alpha2 }) => alpha2);
  };
  expect(find("")).toHaveLength(root.localization.getCountryNamesData().length);
  expect(find(" SWITZ")).toEqual(["ch"]);
  // Finds Côte d'Ivoire, whose accent is removed before comparing.
  expect(find("cote d")).toEqual(["ci"]);
  // Codes must match completely, here the three-letter one.
  expect(find("dnk")).toEqual(["dk"]);
  expect(find("nowhere")).toEqual([]);
});
