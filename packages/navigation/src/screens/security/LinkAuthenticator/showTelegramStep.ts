import type { Root, TextKey } from "core";

const NEEDS = {
  link: ["error.linkTelegram.title", "error.linkTelegram.description"],
  bot: ["error.unableSendTelegram.title", "error.unableSendTelegram.desc"],
} as const satisfies Record<string, readonly [TextKey, TextKey]>;

export type TelegramStep = keyof typeof NEEDS;

/** Says what the user has still to do in Telegram before it can bring him codes. */
export function showTelegramStep(
  { flashMessage, translation }: Pick<Root, "flashMessage" | "translation">,
  need: TelegramStep,
): void {
  const [title, text] = NEEDS[need];
  flashMessage.showMessage({ title, text: translation.strings[text], variant: "danger" });
}
