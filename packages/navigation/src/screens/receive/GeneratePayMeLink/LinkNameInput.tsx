/*
 * Shows the pay-me link as text above an input for its code. The binding state holds all the data:
 * typing goes to `setLink`, the button inside the input calls `generateLink`, and the results come
 * back as `savedLink` and `error`. While `isAvailableEdit` is true, the input and its button are
 * enabled. Otherwise both are disabled, and the copy and share buttons appear below.
 */
import { LG_BREAKPOINT } from "common";
import { useShareAvailable, useTheme, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { FieldButton, Input, InputVariant, LiveRegionText, scaleHeightWithFont } from "ui";
import { RandomSVG } from "ui/icons";
import { useCopyAndShare } from "../../../parts";
import { ShareButtons } from "../ShareButtons";
import type { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";

/** The link, which has a fixed beginning and a code that the user can choose. */
export const LinkNameInput = observer(function LinkNameInput({
  state,
}: {
  state: GeneratePayMeLinkBindingState;
}) {
  const { location, sharing } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  // Decides whether `onShare` is passed to the buttons. Copying is offered either way.
  const canShare = useShareAvailable();
  // `savedLink` is separate from `state.link`, the text in the input, so the link above the input
  // doesn't follow the user's typing.
  const { savedLink, isAvailableEdit, error, generateLink } = state;
  // Without a saved code this is only the fixed beginning, which is why opening, copying and
  // sharing below all depend on `savedLink`.
  const url = urlLinks.payMeLink + (savedLink ?? "");
  const { copy, share } = useCopyAndShare(sharing.shareMessage, url, "copied");
  const generateLabel = strings["generatePayMeLink.name.placeholder"];
  // `Slot` takes a component, and React remounts a component whose function changes, so the
  // function has to stay the same while the user types. It isn't an observer, so observable values
  // must be read above and listed as dependencies.
  const Generate = useCallback(
    () => (
      <FieldButton
        testID="generate_link_button"
        accessibilityLabel={generateLabel}
        disabled={!isAvailableEdit}
        onPress={generateLink}
      >
        <RandomSVG color={palette.info} />
      </FieldButton>
    ),
    [generateLabel, palette, isAvailableEdit, generateLink],
  );
  return (
    <View>
      <Label>
        {urlLinks.payMeLink}
        <Code
          testID="paymelink_custom_redirect"
          accessibilityRole={savedLink ? "link" : undefined}
          onPress={savedLink ? () => void location.open(url) : undefined}
        >
          {savedLink ?? "link_name"}
        </Code>
      </Label>
      <Input
        testID="paymelink_name_input"
        placeholder={generateLabel}
        autoCapitalize="none"
        autoCorrect={false}
        value={state.link}
        onChangeText={state.setLink}
        disabled={!isAvailableEdit}
        variant={error === undefined ? InputVariant.Default : InputVariant.Error}
        Slot={Generate}
      />
      <ErrorText testID="paymelink_error_text">{error}</ErrorText>
      {!isAvailableEdit && (
        <Buttons
          disabled={savedLink === undefined}
          onShare={canShare ? share : undefined}
          onCopy={copy}
          copyTestID="paymelink_copy_button"
        />
      )}
    </View>
  );
});

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), marginBottom: 10, fontSize: 14, color: palette.textAdditional2 },
}));

const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), color: palette.info },
}));

const ErrorText = variance(LiveRegionText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), marginTop: 10, fontSize: 12, lineHeight: 18, color: palette.error },
}));

const Buttons = variance(ShareButtons)(({ mediaQuery }) => ({
  root: {
    marginTop: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { maxWidth: scaleHeightWithFont(345) } }),
  },
}));
