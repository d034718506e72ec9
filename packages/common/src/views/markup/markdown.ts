import { decode } from "html-entities";
import { lexer, type MarkedToken } from "marked";
import type { TextStyle } from "react-native";

export interface MarkdownToken {
  type: string;
  tokens?: MarkdownToken[];
  href?: string;
  text?: string;
}

type NamedStyles = Readonly<Record<string, TextStyle | undefined>>;

export interface MarkdownStyles {
  readonly named: NamedStyles;
  /** The space between blocks. */
  readonly gap: number;
}

const BLOCKS = ["paragraph", "heading", "blockquote"];

/** Parses Markdown. `sanitize` removes HTML tags, which otherwise appear as plain text. */
export function lexMarkdown(text: string, sanitize = false): MarkdownToken[] {
  const simplify = (token: MarkedToken): MarkdownToken => {
    switch (token.type) {
      // Convert these tokens to text. Otherwise, words would be missing from messages, because the views don't render
      // these types.
      case "escape":
        return { type: "text", text: token.text };
      case "html":
        return { type: "text", text: sanitize ? token.text.replace(/<[^>]*>/g, "") : token.text };
      default:
        return {
          type: token.type,
          tokens: "tokens" in token ? (token.tokens as MarkedToken[] | undefined)?.map(simplify) : undefined,
          href: "href" in token ? token.href : undefined,
          text: "text" in token ? token.text : undefined,
        };
    }
  };
  return (lexer(text) as MarkedToken[]).map(simplify);
}

export function createMarkdownStyles({
  styles = {},
  globalFontSize = 16,
}: {
  styles?: NamedStyles;
  globalFontSize?: number;
}): MarkdownStyles {
  const defaults: NamedStyles = {
    paragraph: { fontSize: globalFontSize },
    heading: { fontSize: globalFontSize * 1.25, fontWeight: "700" },
    blockquote: { fontSize: globalFontSize, fontStyle: "italic" },
    strong: { fontWeight: "700" },
    em: { fontStyle: "italic" },
    del: { textDecorationLine: "line-through" },
    link: { textDecorationLine: "underline" },
    codespan: { fontFamily: "monospace" },
  };
  return { named: mergeNamedStyles(defaults, styles), gap: globalFontSize / 2 };
}

/** Returns the text style of a token, which also depends on the token before it. */
export function pickMarkdownStyle(
  { type }: MarkdownToken,
  previous: MarkdownToken | undefined,
  { named, gap }: MarkdownStyles,
): TextStyle {
  const isNextBlock = BLOCKS.includes(type) && previous !== undefined && previous.type !== "space";
  return { ...(isNextBlock && { marginTop: gap }), ...named[type] };
}

/** Merges styles that have the same name. The properties in `over` take precedence. */
export function mergeNamedStyles(base: NamedStyles, over: NamedStyles = {}): NamedStyles {
  const merged: Record<string, TextStyle | undefined> = { ...base };
  for (const [name, style] of Object.entries(over)) {
    merged[name] = { ...merged[name], ...style };
  }
  return merged;
}

export function decodeEntities(text: string): string {
  return decode(text);
}
