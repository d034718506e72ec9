/*
 * Tells the user that a wallet was added, in a success message that contains the currency's name.
 */
import type { CurrencyDescription, Root } from "core";

export function showWalletAddedMessage(
  { flashMessage, translation }: Pick<Root, "flashMessage" | "translation">,
  { name }: Pick<CurrencyDescription, "name">,
): void {
  flashMessage.showMessage({
    title: translation.templates["wallet.added"]({ currency: name }),
    variant: "success",
  });
}
