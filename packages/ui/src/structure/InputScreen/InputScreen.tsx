/*
 * Shows a text field with a button that submits its content. The field edits a local copy of
 * `value`, and nothing reaches the caller until the button is pressed. The caller then saves the
 * text and passes the result back as a new `value`, which replaces the local copy.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { SafeAreaScrollView, type SafeAreaScrollViewProps } from "../../composites/layouts";
import { Button, ButtonColor, ButtonVariant, Input, InputType } from "../../controls";
import { useFocusInputOnNavigationFocus } from "../../helpers";

interface Props extends SafeAreaScrollViewProps {
  value: string;
  label?: string;
  placeholder?: string;
  /** The test id of the text field. */
  testID?: string;
  /** Makes the text read-only. */
  disabled?: boolean;
  isSaving?: boolean;
  /**
   * Receives the text without spaces at its ends, so a field with only spaces gives an empty
   * string.
   */
  onSubmit: (value: string) => void;
}

/** A page for one text of the user's profile, such as their nickname. */
export const InputScreen = observer(function InputScreen({
  value,
  label,
  placeholder,
  testID,
  disabled,
  isSaving,
  onSubmit,
  ...others
}: Props) {
  const strings = useStrings();
  const [text, setText] = useState(value);
  // Remembers which `value` the text was last taken from. Setting state during rendering makes
  // React render again at once, before the old text can appear, and the comparison stops that from
  // repeating. While `value` stays the same, renders keep what the user has typed.
  const [latestValue, setLatestValue] = useState(value);
  if (value !== latestValue) {
    setLatestValue(value);
    setText(value);
  }
  const input = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(input);
  // The other props come last, so a caller's `contentContainerStyle` replaces both paddings
  // instead of adding to them.
  return (
    <Page contentContainerStyle={{ paddingTop: 20, paddingHorizontal: 10 }} {...others}>
      <Input
        ref={input}
        type={InputType.Email}
        label={label}
        placeholder={placeholder}
        testID={testID}
        disabled={disabled}
        value={text}
        onChangeText={setText}
      />
      <Button
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        title={strings["profileSettingsScreen.updateBtn"]}
        isLoading={isSaving}
        style={{ marginTop: "auto" }}
        onPress={() => onSubmit(text.trim())}
      />
    </Page>
  );
});

const Page = variance(SafeAreaScrollView)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.uiPrimary },
}));
