/*
 * Renders an advert's Markdown text with the theme's fonts and link colour, and opens pressed
 * links through `location`. The caller's styles are merged with the ones from `createOwnStyles`,
 * and `Markdown` gets the result as overrides.
 */
import { mergeNamedStyles, type Theme, useStyles } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { Markdown, type MarkdownNamedStyles, type MarkdownRules } from "ui";

interface Props {
  /** The text, formatted as Markdown. */
  children: string;
  styles?: MarkdownNamedStyles;
  rules?: MarkdownRules;
}

export const PushAdvertMarkdown = observer(function PushAdvertMarkdown({ children, styles, rules }: Props) {
  const { location } = useRoot();
  const ownStyles = useStyles(createOwnStyles);
  // `Markdown` gets the same object until one of the dependencies changes. A caller that creates a
  // new `styles` or `rules` object in each render defeats this.
  const overridden = useMemo(
    () => ({ styles: mergeNamedStyles(ownStyles, styles), rules, globalFontSize: 14 }),
    [ownStyles, styles, rules],
  );
  // Errors of `location.open` can be ignored. If no app can open the link, nothing happens.
  return (
    <Markdown text={children} overridden={overridden} onLinkPress={(link) => void location.open(link)} />
  );
});

function createOwnStyles({ palette, fontByWeight }: Theme): MarkdownNamedStyles {
  return {
    link: { ...fontByWeight("700"), fontStyle: "normal", color: palette.info },
    paragraph: fontByWeight("400"),
  };
}
