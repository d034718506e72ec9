import type { Root, TextKey } from "core";

const NEEDS = {
  link: ["error.linkTelegram.title", "error.linkTelegram.description"],
  bot: ["error.unableSendTelegram.title", "error.unableSendTelegram.desc"],
} as const satisfies Record<string, readonly [TextKey, TextKey]>;

export type TelegramStep = keyof typeof NEEDS;

/** Tells the user what they still have to do before Telegram can send them codes. */
export function showTelegramSetupMessage(
  { flashMessage, translation }: Pick<Root, "flashMessage" | "translation">,
  need: TelegramStep,
): void {
  const [title, text] = NEEDS[need];
  flashMessage.showMessage({ title, text: translation.strings[text], variant: "danger" });
}
