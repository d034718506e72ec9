/*
 * Asks the user to link Telegram and keeps the widget that does the linking hidden until the
 * button is pressed. One flag drives both: the press makes the widget visible, and the button
 * shows itself as loading for as long as the widget is up. A finished link leaves the prompt,
 * whereas closing the widget just clears the flag, so the user is back at the prompt and can try
 * again.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ButtonVariant, PageButton } from "ui";
import { TelegramSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { TelegramWidget } from "../../../parts";
import { BADGE, LinkAccountPrompt } from "../LinkAccountPrompt";

/** Lets the user link Telegram, so that they can also use this wallet in Telegram. */
export const PromptLinkToTelegramBinding = observer(function PromptLinkToTelegramBinding() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const [isWidgetVisible, setIsWidgetVisible] = useState(false);
  return (
    <LinkAccountPrompt
      title="linkToTelegram.title"
      Badge={<TelegramSvg width={BADGE} height={BADGE} color="#fff" secondColor="#28abee" />}
      text="linkToTelegram.toTelegramDescription1"
      consequence="linkToTelegram.toTelegramDescription2"
      onClose={appNavigation.back}
    >
      <TelegramWidget
        visible={isWidgetVisible}
        onLinked={appNavigation.back}
        onRequestClose={() => setIsWidgetVisible(false)}
      />
      <PageButton
        testID="link_tg_btn"
        variant={ButtonVariant.Primary}
        title={strings["linkToTelegram.linkAccount"]}
        isLoading={isWidgetVisible}
        onPress={() => setIsWidgetVisible(true)}
      />
    </LinkAccountPrompt>
  );
});
