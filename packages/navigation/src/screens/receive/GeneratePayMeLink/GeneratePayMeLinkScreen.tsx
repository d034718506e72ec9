import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  WideBackButton,
} from "ui";
import type { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";
import { LinkAmountInput } from "./LinkAmountInput";
import { LinkNameInput } from "./LinkNameInput";

interface Props {
  state: GeneratePayMeLinkBindingState;
  /** The way back that the wide layout shows. */
  onBackPress?: () => void;
}

/** A link by which others pay into an address. */
export const GeneratePayMeLinkScreen = observer(function GeneratePayMeLinkScreen({
  state,
  onBackPress,
}: Props) {
  const strings = useStrings();
  const { isAvailableEdit } = state;
  return (
    <SafeAreaScrollView
      keyboardAvoiding={!onBackPress}
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    >
      <Page>
        {onBackPress && (
          <WideBackButton title={strings["generatePayMeLink.screenTitle"]} onPress={onBackPress} />
        )}
        <LinkNameInput state={state} />
        <LinkAmountInput state={state} />
        <Button
          testID={isAvailableEdit ? "paymelink_save_button" : "paymelink_edit_button"}
          variant={ButtonVariant.Primary}
          title={strings[isAvailableEdit ? "generatePayMeLink.button" : "editPayMeLink.button"]}
          style={onBackPress && styles.wideButton}
          onPress={isAvailableEdit ? state.onSaveName : state.onMakeAvailableEdit}
        />
      </Page>
    </SafeAreaScrollView>
  );
});

const Page = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: {
    gap: 25,
    padding: 15,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { ...bar(10), padding: 30, backgroundColor: palette.background },
    }),
  },
}));

const styles = StyleSheet.create({
  wideButton: { width: "100%", maxWidth: 345 },
});
