import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Button, ButtonVariant, Overlay, SheetOrDialog, useIsScreenVisible } from "ui";
import { WaitingDarkSvg, WaitingSvg } from "ui/images";
import { Message, MessageText, MessageTitle } from "./purchaseMessageViews";

interface Props {
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * Tells users who return from the payment page what happens next. This message is hidden while the sign-in or another
 * screen covers the receive screen.
 */
export const FinalBuyMessage = observer(function FinalBuyMessage({ onConfirm, onCancel }: Props) {
  const { appearance } = useRoot();
  const strings = useStrings();
  if (!useIsScreenVisible()) {
    return null;
  }
  const Picture = appearance.isDark ? WaitingDarkSvg : WaitingSvg;
  return (
    <Overlay>
      <SheetOrDialog onClose={onCancel}>
        <Message>
          <Picture />
          <MessageTitle>{strings["buyCrypto.backMessage.title"]}</MessageTitle>
          <MessageText>{strings["buyCrypto.backMessage.description"]}</MessageText>
          <Button
            variant={ButtonVariant.Primary}
            title={strings["buyCrypto.backMessage.button"]}
            style={{ alignSelf: "stretch" }}
            onPress={onConfirm}
          />
        </Message>
      </SheetOrDialog>
    </Overlay>
  );
});
