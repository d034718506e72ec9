/*
 * A form with one text field, whose content is parsed only when the button is pressed. The result
 * goes straight to `createEnvironment`, so this screen doesn't check which settings it contains.
 */
import { useTheme, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Button, TextInput, View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";

/** Lets developers add an environment by entering its settings as JSON. */
export const EnvironmentFormScreen = observer(function EnvironmentFormScreen() {
  const { configuration } = useRoot();
  const { palette } = useTheme();
  const [text, setText] = useState("");
  const create = async () => {
    // Covers both steps: text that isn't valid JSON makes `JSON.parse` throw before anything is
    // created, and a rejected `createEnvironment` ends up in the same place. `text` is left
    // untouched either way.
    try {
      await configuration.createEnvironment(JSON.parse(text));
    } catch {
      // Ignore the error. The developer can correct the text.
    }
  };
  return (
    <SafeAreaScrollView
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    >
      <Values
        multiline
        accessibilityLabel="Values"
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        onChangeText={setText}
      />
      <View style={{ alignSelf: "center" }}>
        <Button color={palette.success} title="CREATE" onPress={create} />
      </View>
    </SafeAreaScrollView>
  );
});

/**
 * Android would otherwise centre the text vertically in a tall multiline field.
 */
const Values = variance(TextInput)(({ palette }) => ({
  root: { flex: 1, padding: 15, fontSize: 16, textAlignVertical: "top", color: palette.textPrimary },
}));
