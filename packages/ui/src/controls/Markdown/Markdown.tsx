/*
 * Turns Markdown into nested React Native texts. The text is lexed into a tree of tokens. `Tokens`
 * walks one level of the tree and picks a style for each token, and `renderToken` builds the
 * element, going back to `Tokens` for nested content. A custom rule then receives the finished
 * element and can wrap or replace it. Styles, rules and the link handler are passed down unchanged
 * through all levels.
 */
import {
  createMarkdownStyles,
  decodeEntities,
  lexMarkdown,
  type MarkdownStyles,
  type MarkdownToken,
  mergeNamedStyles,
  pickMarkdownStyle,
  useTheme,
} from "common/views";
import { Fragment, type ReactElement, useMemo } from "react";
import { Text, type TextStyle, View } from "react-native";

/** Styles by type of token, such as "paragraph" or "link". */
export type MarkdownNamedStyles = Readonly<Record<string, TextStyle | undefined>>;

/**
 * Custom renderers by type of token. They receive the token's position and the element that would be rendered by
 * default.
 */
export type MarkdownRules = Readonly<
  Record<string, ((position: number, element: ReactElement) => ReactElement) | undefined>
>;

export interface MarkdownOverrides {
  styles?: MarkdownNamedStyles;
  rules?: MarkdownRules;
  globalFontSize?: number;
}

interface Props {
  text: string;
  overridden?: MarkdownOverrides;
  onLinkPress?: (href: string) => void;
}

/** Renders a short text with emphasis and links. */
export function Markdown({ text, overridden = {}, onLinkPress }: Props) {
  const tokens = useMemo(() => lexMarkdown(text), [text]);
  const { styles, rules, globalFontSize } = overridden;
  const color = useTheme().palette.textMain;
  // These blocks start from the theme's text colour, and texts nested in them inherit it unless
  // their own style sets one.
  const lookup = useMemo(() => {
    const blocks = { paragraph: { color }, heading: { color }, blockquote: { color } };
    return createMarkdownStyles({ styles: mergeNamedStyles(blocks, styles), globalFontSize });
  }, [color, styles, globalFontSize]);
  return (
    <View>
      <Tokens tokens={tokens} styles={lookup} rules={rules} onLinkPress={onLinkPress} />
    </View>
  );
}

interface TokensProps extends Pick<Props, "onLinkPress"> {
  tokens?: readonly MarkdownToken[];
  styles: MarkdownStyles;
  rules?: MarkdownRules;
}

function Tokens({ tokens = [], ...shared }: TokensProps) {
  // Positions start again at 0 on each level, so a rule can't use them as an index into the whole
  // text.
  return tokens.map((token, position) => {
    // The style can depend on the preceding sibling, which is `undefined` for the first token of a
    // level.
    const style = pickMarkdownStyle(token, tokens[position - 1], shared.styles);
    const element = renderToken(token, style, shared);
    // Spaces and line breaks bypass the rules. So do unsupported tokens, because their element is
    // `null`.
    const rule = token.type === "space" || token.type === "br" ? undefined : shared.rules?.[token.type];
    return <Fragment key={position}>{element && rule ? rule(position, element) : element}</Fragment>;
  });
}

function renderToken(
  { type, tokens, text = "", href = "" }: MarkdownToken,
  style: TextStyle,
  shared: Omit<TokensProps, "tokens">,
): ReactElement | null {
  switch (type) {
    case "heading":
    case "strong":
    case "em":
    case "paragraph":
    case "del":
    case "blockquote":
      return (
        <Text style={style}>
          <Tokens tokens={tokens} {...shared} />
        </Text>
      );
    // Without an `onLinkPress`, the link is still rendered, but pressing it does nothing.
    case "link":
      return (
        <Text style={style} accessibilityRole="link" {...onPressOrEnter(() => shared.onLinkPress?.(href))}>
          <Tokens tokens={tokens} {...shared} />
        </Text>
      );
    case "text":
    case "codespan":
      return <Text style={style}>{decodeEntities(text)}</Text>;
    case "space":
    case "br":
      return <Text>{"\n"}</Text>;
    // An unsupported token is dropped together with its nested content, while its siblings still
    // render.
    default:
      console.warn(`${type} type is not supported yet`);
      return null;
  }
}

/** Returns the props that make a text react to presses and to the Enter key. By default, texts ignore the Enter key. */
function onPressOrEnter(press: () => void) {
  return {
    onPress: press,
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === "Enter") {
        press();
      }
    },
  } as const;
}
