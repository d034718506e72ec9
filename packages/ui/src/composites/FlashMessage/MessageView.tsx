/*
 * Renders the card of one message and reports its height after layout, which the list needs to
 * place the messages below it. A link or an `onPress` makes the content pressable and adds a help
 * icon to the title. The close button lies outside the pressable part, so closing a message
 * doesn't open its link.
 */
import type { FlashMessage } from "common";
import { Pressable, TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CrossGraySvg, HelpSvg } from "../../icons";
import type { MessageHeight } from "./messageHeights";
import { openMessageLink } from "./openMessageLink";
import { renderIconByType } from "./renderIconByType";

export interface MessageViewProps {
  message: FlashMessage;
  /**
   * Can be called twice for one message: once by the close button, and again when `BurningMessage`
   * unmounts after the message was visible long enough. A repeated call must therefore do no harm.
   */
  onDismiss: (id: number) => void;
  setHeight: (measured: MessageHeight) => void;
}

export const MessageView = observer(function MessageView({
  message: { id, title, text, variant, link, onPress },
  onDismiss,
  setHeight,
}: MessageViewProps) {
  const theme = useTheme();
  const strings = useStrings();
  const { localization } = useRoot();
  const isPressable = link !== undefined || onPress !== undefined;
  // `title` can be a translation key or a finished text, which is shown as it is if there is no
  // translation. `text` is tested with a ternary, because with `&&` an empty string would end up
  // outside a `Text`, which React Native doesn't allow.
  const content = (
    <>
      <Head>
        <IconBox>{renderIconByType(variant, theme)}</IconBox>
        <Title>
          {localization.getTranslation(title) || title}{" "}
          {isPressable && (
            <HelpSvg
              width={16}
              height={16}
              color={theme.palette.uiMain}
              style={{ transform: [{ translateY: 4 }] }}
            />
          )}
        </Title>
      </Head>
      {text ? <Details>{text}</Details> : null}
    </>
  );
  // `onLayout` can fire again when the card changes its size, but `addMessageHeight` keeps the
  // first height.
  return (
    <Card
      testID="toast-message"
      accessibilityRole="alert"
      onLayout={({ nativeEvent }) => setHeight({ id, height: nativeEvent.layout.height })}
    >
      {isPressable ? (
        <Pressable
          onPress={() => {
            // A message can have both. The callback doesn't wait for the link to open, and it also
            // runs if `openMessageLink` ignores the link.
            if (link !== undefined) {
              openMessageLink(link);
            }
            onPress?.();
          }}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
      <CloseButton
        activeOpacity={0.9}
        hitSlop={16}
        accessibilityLabel={strings["preCloseWindow.button"]}
        onPress={() => onDismiss(id)}
      >
        <CrossGraySvg width={16} height={16} color={theme.palette.uiAdditional1} />
      </CloseButton>
    </Card>
  );
});

const Card = variance(View)(({ palette, chroma }) => ({
  root: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.background,
    backgroundColor: palette.background,
    boxShadow: `0px 2px 6px ${chroma(palette.blackout).alpha(0.3).hex()}`,
  },
}));

const Head = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center" } }));

const IconBox = variance(View)(() => ({
  root: { alignItems: "center", justifyContent: "center", marginRight: 16 },
}));

/**
 * The right padding keeps the title clear of the close button. The cross covers 16 to 32 from the
 * right edge of the card, and the title ends at 16 + 20 = 36.
 */
const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("bold"),
    flex: 1,
    paddingRight: 20,
    fontSize: 14,
    lineHeight: 20,
    color: palette.textPrimary,
  },
}));

const Details = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 4,
    paddingLeft: 40,
    paddingRight: 15,
    fontSize: 12,
    lineHeight: 20,
    color: palette.textPrimary,
  },
}));

/**
 * Being absolute, the button adds nothing to the measured height. With its `hitSlop` of 16, the 16
 * wide cross can be pressed on an area of 48 by 48.
 */
const CloseButton = variance(TouchableOpacity)(() => ({
  root: { position: "absolute", right: 16, top: 20 },
}));
