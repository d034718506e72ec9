import { TouchableOpacity, useTheme, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode } from "react";
import { Text, View } from "react-native";
import { CollapsableContainer, Input } from "ui";
import { HelpSvg, MinusSVG, PlusSvg } from "ui/icons";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

interface Props extends Omit<ComponentProps<typeof Input>, "value" | "onChangeText"> {
  state: PromptOutputAddressBindingState;
}

/**
 * A comment field that is always visible. Used in the send form of the wide layout, and on the phone's screen for
 * changing the comment.
 */
export const LgSendCommentInput = observer(function LgSendCommentInput({ state, ...others }: Props) {
  return (
    <View style={{ flex: 1 }}>
      <CommentLabel state={state} hasHelp />
      <CommentField state={state} {...others} />
    </View>
  );
});

/**
 * The comment field of the send form in the phone layout. Most payments don't need a comment, so the field is collapsed
 * at first if it's empty. A comment is sent even if the field is collapsed again.
 */
export const SendCommentInput = observer(function SendCommentInput({ state, ...others }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { isCommentShown: isShown } = state;
  return (
    <View>
      <CommentLabel state={state}>
        <Toggle
          testID="comment_show_btn"
          accessibilityLabel={strings[getLabelKey(state)]}
          accessibilityState={{ expanded: isShown }}
          hitSlop={12}
          onPress={state.toggleComment}
        >
          {isShown ? (
            <MinusSVG width={14} height={14} color={palette.info} />
          ) : (
            <PlusSvg width={14} height={14} color={palette.info} />
          )}
        </Toggle>
      </CommentLabel>
      <CollapsableContainer expanded={isShown}>
        <CommentField state={state} {...others} />
      </CollapsableContainer>
    </View>
  );
});

const CommentField = observer(function CommentField({ state, ...others }: Props) {
  const strings = useStrings();
  return (
    <Input
      testID="comment-input"
      {...others}
      accessibilityLabel={strings[getLabelKey(state)]}
      placeholder={
        strings[
          state.isBlockchainComment
            ? "sendCryptoScreen.memoTagInputPlaceholder"
            : "receiveCryptoScreen.commentFormPlaceholder"
        ]
      }
      // The recipient needs the exact text to find out whose money it is, so the keyboard must not correct it.
      {...(state.isBlockchainComment && { autoCapitalize: "none", autoCorrect: false, spellCheck: false })}
      value={state.comment}
      onChangeText={state.setComment}
    />
  );
});

/** The label of the comment field. With `hasHelp`, it also has a link to a help page. */
const CommentLabel = observer(function CommentLabel({
  state,
  hasHelp = !state.isBlockchainComment,
  children,
}: {
  state: PromptOutputAddressBindingState;
  hasHelp?: boolean;
  children?: ReactNode;
}) {
  const strings = useStrings();
  const { location } = useRoot();
  const { palette } = useTheme();
  return (
    <Header>
      <Label>{strings[getLabelKey(state)]}</Label>
      {hasHelp && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={strings["userSettings.help"]}
          hitSlop={12}
          onPress={() => void location.open(urlLinks.internalComment)}
        >
          <HelpSvg width={17} height={17} color={palette.uiAdditional1} />
        </TouchableOpacity>
      )}
      {children}
    </Header>
  );
});

function getLabelKey({ isBlockchainComment }: PromptOutputAddressBindingState) {
  return isBlockchainComment ? "BlockchainComment" : "receiveCryptoScreen.commentFormLabel";
}

// In wide windows, the amount is next to the comment. This height keeps their fields level.
const Header = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 17, marginBottom: 9 },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 17, color: palette.textPrimary },
}));

const Toggle = variance(TouchableOpacity)(() => ({ root: { marginLeft: "auto" } }));
