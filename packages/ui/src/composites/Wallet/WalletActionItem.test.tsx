/*
 * Renders the buy action in two languages and checks the whole title. The verb comes first in
 * English and last in German, so joining the words in a fixed order would fail one case.
 */
import { createTestRoot } from "core/testing";
import { when } from "mobx";
import { expect, it, vi } from "vitest";
import { renderWithRoot } from "../../testing";
import { WalletActionItem } from "./WalletActionItem";
import { WalletActionKind } from "./WalletActionKind";

it.each([
  ["en", "Buy Bitcoin"],
  ["de", "Bitcoin kaufen"],
] as const)("adapts the word order of its title to the language %s: %s", async (language, title) => {
  const { root } = await createTestRoot();
  const { userPreferenceState } = root;
  userPreferenceState.setLanguageCode(language);
  // Render only after the new language is in effect.
  await when(() => userPreferenceState.languageCode === language);
  const { find } = renderWithRoot(
    root,
    <WalletActionItem type={WalletActionKind.Buy} currencyName="Bitcoin" onPress={vi.fn()} />,
  );
  expect(find("buy_select_coin").textContent).toContain(title);
});
