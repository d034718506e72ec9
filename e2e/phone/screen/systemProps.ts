import { BARS } from "../traits";
import { getSpacing } from "./layout";

type Props = Record<string, unknown>;

/** What the system adds to how the app wants a view: space for its bars and around fields, and larger letters. */
export function getSystemProps(name: string, props: Props, fontScale: number): Props | undefined {
  switch (name) {
    case "RNCSafeAreaView":
      return getSafeArea(props);
    case "AndroidTextInput":
      return { ...getFieldPadding(props), ...enlarge(name, props, fontScale) };
    case "RCTText":
    case "RCTVirtualText":
      return fontScale === 1 ? undefined : enlarge(name, props, fontScale);
    default:
      return undefined;
  }
}

/** What the system's theme leaves around the text of a field, unless the app says otherwise. */
const FIELD_PADDING = { Top: 10, Right: 4, Bottom: 7, Left: 4 };

function getFieldPadding(props: Props): Props {
  return Object.fromEntries(
    Object.entries(FIELD_PADDING).map(([side, space]) => [
      `padding${side}`,
      getSpacing(props, "padding", side) ?? space,
    ]),
  );
}

/**
 * Letters as large as the user has set them. A limit holds for themselves alone, not for their lines, and since Android 14
 * large ones grow less: here all do alike.
 */
function enlarge(name: string, props: Props, scale: number): Props {
  if (props.allowFontScaling === false) {
    return {};
  }
  const fontSize = props.fontSize ?? (name === "RCTVirtualText" ? undefined : 14);
  const limit = Number(props.maxFontSizeMultiplier) || scale;
  const sizes = {
    fontSize: fontSize && Number(fontSize) * Math.min(scale, limit),
    lineHeight: props.lineHeight && Number(props.lineHeight) * scale,
    letterSpacing: props.letterSpacing && Number(props.letterSpacing) * scale,
  };
  return Object.fromEntries(Object.entries(sizes).filter(([, size]) => size));
}

/** By the edges that the view is to keep free of the system's bars. */
function getSafeArea(props: Props): Props {
  const edges = (props.edges ?? {}) as Record<string, string>;
  const kind = props.mode === "margin" ? "margin" : "padding";
  return Object.fromEntries(
    Object.entries(BARS).map(([edge, bar]) => {
      const side = edge[0]?.toUpperCase() + edge.slice(1);
      const own = getSpacing(props, kind, side) ?? 0;
      const added = edges[edge] === "off" ? own : edges[edge] === "maximum" ? Math.max(bar, own) : bar + own;
      return [kind + side, added];
    }),
  );
}
