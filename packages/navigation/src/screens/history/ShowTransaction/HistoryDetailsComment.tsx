/*
 * Turns a comment into inline pieces of text in which web links can be pressed.
 * `splitCommentAtLinks` cuts the comment into parts: those without a link stay plain, and the
 * others become coloured text or an icon. The result is a bare array with strings in it, so the
 * caller has to render it inside a `Text`.
 */
import { useTheme } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { Text } from "react-native";
import { HelpSvg, InfoSvg } from "ui/icons";
import { splitCommentAtLinks } from "./splitCommentAtLinks";

/**
 * The whole link text must equal a key: "|?|" becomes an icon, but "see |?|" stays text.
 */
const ICONS = new Map([
  ["|!|", InfoSvg],
  ["|?|", HelpSvg],
]);

/** Shows a comment, with links that the user can open. */
export const HistoryDetailsComment = observer(function HistoryDetailsComment({
  comment,
}: {
  comment: string;
}) {
  const { externalLocation } = useRoot();
  const { palette } = useTheme();
  return splitCommentAtLinks(comment).map(({ text, link }, index) => {
    if (link === undefined) {
      return <Fragment key={index}>{text}</Fragment>;
    }
    // An icon has no text to read aloud, so the link itself becomes its accessibility label below.
    const Icon = ICONS.get(text);
    return (
      <Text
        key={index}
        accessibilityRole="link"
        accessibilityLabel={Icon ? link : undefined}
        style={{ color: palette.info }}
        onPress={() => void externalLocation.open(link)}
      >
        {Icon ? <Icon width={17} height={17} color={palette.info} /> : text}
      </Text>
    );
  });
});
