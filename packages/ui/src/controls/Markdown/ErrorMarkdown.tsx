/*
 * Shows an error written in Markdown and has screen readers announce it. The live region is
 * rendered even without an error, so a message that arrives later is a change inside an existing
 * region.
 */
import { mergeNamedStyles, type Theme, useStyles } from "common/views";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { LiveRegion } from "../LiveRegion";
import { Markdown, type MarkdownNamedStyles, type MarkdownRules } from "./Markdown";

interface Props {
  /** Markdown, or `null` or `undefined` if there is no error. */
  children: string | null | undefined;
  /** Merged into the usual styles of an error. */
  styles?: MarkdownNamedStyles;
  rules?: MarkdownRules;
  onPress?: (href: string) => void;
}

export const ErrorMarkdown = observer(function ErrorMarkdown({ children, styles, rules, onPress }: Props) {
  const ownStyles = useStyles(createErrorStyles);
  // `Markdown` rebuilds its style lookup when `styles` changes identity, so the merged object is
  // kept between renders. This only helps if callers pass a stable `styles` object too.
  const overridden = useMemo(
    () => ({ styles: mergeNamedStyles(ownStyles, styles), rules }),
    [ownStyles, styles, rules],
  );
  // An empty string counts as no error, like `null`.
  return (
    <LiveRegion accessibilityRole="alert">
      {children ? <Markdown text={children} onLinkPress={onPress} overridden={overridden} /> : null}
    </LiveRegion>
  );
});

function createErrorStyles({ palette, fontByWeight }: Theme): MarkdownNamedStyles {
  return {
    paragraph: {
      ...fontByWeight("500"),
      fontSize: 13,
      color: palette.error,
      textAlign: "center",
      paddingHorizontal: 15,
    },
    link: { ...fontByWeight("700"), color: palette.info, fontStyle: "normal", textDecorationLine: "none" },
  };
}
