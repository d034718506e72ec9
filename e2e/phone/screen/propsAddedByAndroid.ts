import { BARS } from "../phoneProperties";
import { getSpacing } from "./layout";

type Props = Record<string, unknown>;

/**
 * Returns the props that the system adds to those of the app: space for its bars, padding in text fields, and enlarged
 * text.
 */
export function getPropsAddedByAndroid(name: string, props: Props, fontScale: number): Props | undefined {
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

/** The padding of text fields in the system's theme. The app can override it. */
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
 * Enlarges text by the factor that the user has chosen in the system settings. `maxFontSizeMultiplier` limits the font
 * size, but not the line height. On Android 14 and later, large text grows less than small text. This isn't simulated.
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

/** Adds space for the system bars at the edges that the app has chosen. */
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
