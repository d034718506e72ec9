import type { CurrencyDescription, Root } from "core";

/** The user has a wallet in his list that wasn't there before. */
export function showWalletAdded(
  { flashMessage, translation }: Pick<Root, "flashMessage" | "translation">,
  { name }: Pick<CurrencyDescription, "name">,
): void {
  flashMessage.showMessage({
    title: translation.templates["wallet.added"]({ currency: name }),
    variant: "success",
  });
}
