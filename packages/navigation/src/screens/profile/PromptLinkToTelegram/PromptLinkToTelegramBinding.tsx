import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ButtonVariant, PageButton } from "ui";
import { TelegramSvg } from "ui/icons";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { TelegramWidget } from "../../../parts";
import { BADGE, LinkAccountPrompt } from "../LinkAccountPrompt";

/** Lets the user link Telegram, so that they can also use this wallet in Telegram. */
export const PromptLinkToTelegramBinding = observer(function PromptLinkToTelegramBinding() {
  const { account } = useRoot().accountStore;
  const strings = useStrings();
  const { back: close } = useAppNavigation();
  // Close this prompt once Telegram is linked, even if the layout has changed or the connection was lost in the
  // meantime.
  useLeaveScreenWhen(Boolean(account?.telegram_username), close);
  const [isWidgetVisible, setIsWidgetVisible] = useState(false);
  return (
    <LinkAccountPrompt
      title="linkToTelegram.title"
      Badge={<TelegramSvg width={BADGE} height={BADGE} color="#fff" secondColor="#28abee" />}
      text="linkToTelegram.toTelegramDescription1"
      consequence="linkToTelegram.toTelegramDescription2"
      onClose={close}
    >
      <TelegramWidget
        visible={isWidgetVisible}
        onLinked={close}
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
