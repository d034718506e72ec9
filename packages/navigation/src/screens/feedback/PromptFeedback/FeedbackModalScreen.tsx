/*
 * Draws the feedback form, as a dialog on wide windows and as a plain scrolling page otherwise.
 * Both layouts share one body and differ only in padding and in the height of the message field.
 * The components hold no state: values come in through props, and edits and the submission go back
 * through callbacks.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import {
  Button,
  ButtonVariant,
  Dialog,
  EXTRA_BOTTOM_OFFSET,
  Input,
  InputType,
  InputVariant,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
} from "ui";

interface Props {
  email: string;
  /**
   * Only switches the e-mail field to its error look; no separate error text is rendered.
   */
  emailErrorShown: boolean;
  message: string;
  isSending: boolean;
  onEmailChange: (email: string) => void;
  onMessageChange: (message: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

/**
 * `onClose` is split off because only the dialog uses it. The remaining props go to the body
 * unchanged, so a new form field needs no change here.
 */
export const FeedbackModalScreen = observer(function FeedbackModalScreen({ onClose, ...form }: Props) {
  const strings = useStrings();
  return useIsDimensions("lg") ? (
    <Dialog title={strings["feedbackModalScreen.header"]} width={450} onClose={onClose}>
      <FeedbackModalBody {...form} messageHeight={144} padding={20} />
    </Dialog>
  ) : (
    <FeedbackModalBody {...form} messageHeight={100} padding={EXTRA_BOTTOM_OFFSET} />
  );
});

const FeedbackModalBody = observer(function FeedbackModalBody({
  email,
  emailErrorShown,
  message,
  isSending,
  onEmailChange,
  onMessageChange,
  onSubmit,
  messageHeight,
  padding,
}: Omit<Props, "onClose"> & { messageHeight: number; padding: number }) {
  const strings = useStrings();
  // The message field aligns its text to the top because Android otherwise centres multiline text
  // vertically. The automatic top margin of the button takes up any spare height above it.
  return (
    <SafeAreaScrollView
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: padding }}
      contentContainerStyle={{ gap: 20, padding }}
    >
      <Words>{strings["feedbackModalScreen.bodySubtitle"]}</Words>
      <Words note>{strings["feedbackModalScreen.note"]}</Words>
      <Input
        type={InputType.Email}
        variant={emailErrorShown ? InputVariant.Error : InputVariant.Default}
        label={strings["feedbackModalScreen.inputLabel"]}
        placeholder={strings["feedbackModalScreen.inputPlaceholder"]}
        value={email}
        onChangeText={onEmailChange}
      />
      <Input
        multiline
        label={strings["feedbackModalScreen.textareaPlaceholder"]}
        placeholder={strings["feedbackModalScreen.textareaPlaceholder"]}
        innerContainerStyle={{ height: messageHeight }}
        style={{ textAlignVertical: "top" }}
        value={message}
        onChangeText={onMessageChange}
      />
      <Button
        variant={ButtonVariant.Primary}
        title={strings["feedbackModalScreen.submitButton"]}
        isLoading={isSending}
        style={{ marginTop: "auto" }}
        onPress={onSubmit}
      />
    </SafeAreaScrollView>
  );
});

/**
 * `note` only adds a colour to the root style, so the second paragraph differs from the first in
 * nothing else.
 */
const Words = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 15, lineHeight: 21, color: palette.textMain },
  note: { color: palette.error },
}));
