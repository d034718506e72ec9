import { type Frame, getSpacing, type ShadowNode } from "./layout";

/** How a browser draws a view: an element with attributes, or letters. */
export interface Drawing {
  element: string;
  attributes: Record<string, string>;
  /** What React doesn't show as views of their own. */
  content?: string;
}

type Props = Record<string, unknown>;

/** What beside its properties says how a view looks. */
export interface ViewState extends Frame {
  canTouch: boolean;
  isDetached: boolean;
  /** It turns or blinks for as long as it is there. */
  isEndless: boolean;
  /** Of the size of its letters, to which the text has shrunk. */
  textScale: number;
}

/** Screen readers of phones know dialogs only as windows of their own. */
const ROLES: Record<string, string> = {
  dialog: "",
  header: "heading",
  image: "img",
  adjustable: "slider",
  imagebutton: "button",
};
const SVG_ATTRIBUTES =
  "d x y width height cx cy r rx ry x1 y1 x2 y2 strokeWidth strokeDasharray fillOpacity strokeOpacity opacity".split(
    " ",
  );
/** By their numbers. */
const FILL_RULES = ["evenodd", "nonzero"];
const CAPS = ["butt", "round", "square"];
const JOINS = ["miter", "round", "bevel"];
const CORNERS = ["TopLeft", "TopRight", "BottomRight", "BottomLeft"];
const SIDES = ["Top", "Right", "Bottom", "Left"];

const toKebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const toLength = (value: unknown) => (typeof value === "number" ? `${value}px` : String(value));

/** Of a number with eight bits for each of alpha, red, green and blue. */
function toColor(value: unknown): string | undefined {
  if (typeof value !== "number") {
    return undefined;
  }
  const digits = (value >>> 0).toString(16).padStart(8, "0");
  return `#${digits.slice(2)}${digits.slice(0, 2)}`;
}

function toBrush(value: unknown): string {
  const { type, payload, brushRef } = (value ?? {}) as {
    type?: number;
    payload?: unknown;
    brushRef?: string;
  };
  return type === 1
    ? `url(#${brushRef})`
    : type === 2
      ? "currentColor"
      : (toColor(payload ?? value) ?? "none");
}

function toShadow(value: unknown): string | undefined {
  const shadows = Array.isArray(value) ? value : [];
  return shadows
    .map(({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }) =>
      [
        ...[offsetX, offsetY, blurRadius, spreadDistance].map(toLength),
        toColor(color) ?? "#000",
        inset ? "inset" : "",
      ].join(" "),
    )
    .join();
}

/** The app has none but those that lead straight from one color to the next. */
function toGradient(value: unknown): string | undefined {
  const gradients = Array.isArray(value) ? value : [];
  return gradients
    .map(({ direction: { type, value }, colorStops }) => {
      const stops = colorStops.map(({ color, position }: Props) => `${toColor(color)} ${position ?? ""}`);
      return `linear-gradient(${type === "angle" ? `${value}deg` : value}, ${stops})`;
    })
    .join();
}

function toTransform(value: unknown): string | undefined {
  if (!Array.isArray(value)) {
    return undefined;
  }
  const steps = value.flatMap((step: Props) => Object.entries(step));
  return steps
    .map(([name, amount]) =>
      name === "matrix"
        ? `matrix3d(${amount})`
        : `${name}(${/^translate|^perspective/.test(name) ? toLength(amount) : amount})`,
    )
    .join(" ");
}

function getTextStyle(props: Props): Props {
  return {
    color: toColor(props.color),
    ...(props.fontSize ? { fontSize: toLength(props.fontSize) } : {}),
    fontWeight: props.fontWeight,
    lineHeight: props.lineHeight && toLength(props.lineHeight),
    letterSpacing: props.letterSpacing && toLength(props.letterSpacing),
    textAlign: props.textAlign,
    textWrapStyle: props.textBreakStrategy === "balanced" ? "balance" : undefined,
    textDecoration: props.textDecorationLine,
    textTransform: props.textTransform,
  };
}

function getBoxStyle(props: Props, state: ViewState): Props {
  const { left, top, width, height, canTouch, isDetached, isEndless } = state;
  const style: Props = {
    left: toLength(left),
    top: toLength(top),
    width: toLength(width),
    height: toLength(height),
    opacity: props.opacity,
    // Nobody sees it or finds it.
    visibility: isDetached || Number(props.opacity ?? 1) < 0.01 ? "hidden" : undefined,
    animation: isEndless ? "endless 1s infinite" : undefined,
    zIndex: props.zIndex ?? 0,
    transform: toTransform(props.transform),
    backgroundColor: toColor(props.backgroundColor),
    backgroundImage: toGradient(props.experimental_backgroundImage),
    borderRadius: props.borderRadius && toLength(props.borderRadius),
    boxShadow: toShadow(props.boxShadow),
    // What is only hidden could be scrolled to.
    overflow: props.overflow === "hidden" ? "clip" : undefined,
    display: props.display === "none" ? "none" : undefined,
    pointerEvents: canTouch ? "auto" : "none",
  };
  for (const corner of CORNERS) {
    const radius = props[`border${corner}Radius`];
    style[`border${corner}Radius`] = radius && toLength(radius);
  }
  for (const side of SIDES) {
    const border = props[`border${side}Width`] ?? props.borderWidth;
    if (border) {
      style[`border${side}`] =
        `${border}px solid ${toColor(props[`border${side}Color`] ?? props.borderColor) ?? "#000"}`;
    }
  }
  return style;
}

function getAccessibility(props: Props): Props {
  const state = (props.accessibilityState ?? {}) as Props;
  const value = (props.accessibilityValue ?? {}) as Props;
  const role = String(props.role ?? props.accessibilityRole ?? "none");
  return {
    id: props.nativeID,
    "data-testid": props.testID,
    role: role === "none" || role === "text" ? undefined : (ROLES[role] ?? role),
    "aria-label": props.accessibilityLabel,
    "aria-labelledby": props.accessibilityLabelledBy && [props.accessibilityLabelledBy].flat().join(" "),
    "aria-live": props.accessibilityLiveRegion === "none" ? undefined : props.accessibilityLiveRegion,
    "aria-valuenow": value.now,
    "aria-valuetext": value.text,
    "aria-hidden": props.importantForAccessibility === "no-hide-descendants" || undefined,
    ...Object.fromEntries(Object.entries(state).map(([name, value]) => [`aria-${name}`, value])),
  };
}

function toDrawing(element: string, style: Props, others: Props): Drawing {
  const css = Object.entries(style).filter(
    ([, value]) => value !== undefined && value !== null && value !== "",
  );
  const attributes = Object.entries({
    ...others,
    style: css.map(([name, value]) => `${toKebab(name)}:${value}`).join(";"),
  }).filter(([, value]) => value !== undefined && value !== null);
  return {
    element,
    attributes: Object.fromEntries(attributes.map(([name, value]) => [name, String(value)])),
  };
}

/** Of places and colours that take turns. */
function drawStops(gradient: number[]): string {
  return gradient
    .map((value, index) =>
      index % 2 === 0 ? `<stop offset="${value}" ` : `stop-color="${toColor(value)}"></stop>`,
    )
    .join("");
}

function drawSvg(name: string, props: Props, style: Props): Drawing {
  const shape = Object.fromEntries(SVG_ATTRIBUTES.map((attribute) => [toKebab(attribute), props[attribute]]));
  if (name === "RNSVGSvgViewAndroid") {
    const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice, color } = props;
    const frame = vbWidth
      ? {
          viewBox: `${minX} ${minY} ${vbWidth} ${vbHeight}`,
          preserveAspectRatio: `${align} ${meetOrSlice === 1 ? "slice" : "meet"}`,
        }
      : {};
    return toDrawing("svg", { ...style, color: toColor(color) }, { ...getAccessibility(props), ...frame });
  }
  const element = name.replace("RNSVG", "").replace(/^[A-Z]/, (letter) => letter.toLowerCase());
  // What an element doesn't say it takes from the group around it.
  const own = Array.isArray(props.propList) ? props.propList : [];
  const drawing = toDrawing(
    element === "group" ? "g" : element,
    {},
    {
      ...shape,
      id: props.name,
      fill: own.includes("fill") ? toBrush(props.fill) : undefined,
      "fill-rule": own.includes("fillRule") ? FILL_RULES[Number(props.fillRule)] : undefined,
      stroke: own.includes("stroke") ? toBrush(props.stroke) : undefined,
      "stroke-linecap": own.includes("strokeLinecap") ? CAPS[Number(props.strokeLinecap)] : undefined,
      "stroke-linejoin": own.includes("strokeLinejoin") ? JOINS[Number(props.strokeLinejoin)] : undefined,
      mask: props.mask && `url(#${props.mask})`,
      "clip-path": props.clipPath && `url(#${props.clipPath})`,
      transform: Array.isArray(props.matrix) ? `matrix(${props.matrix})` : undefined,
      gradientUnits: props.gradientUnits === 1 ? "userSpaceOnUse" : undefined,
      gradientTransform: Array.isArray(props.gradientTransform)
        ? `matrix(${props.gradientTransform})`
        : undefined,
    },
  );
  return Array.isArray(props.gradient) ? { ...drawing, content: drawStops(props.gradient) } : drawing;
}

/** By which letters may stand out at either side, in points: browsers add up their widths less exactly. */
const MARGIN = 0.25;

/** Of what holds letters itself. */
function getLettersStyle(props: Props, { left, width, textScale }: ViewState): Props {
  const fontSize = Number(props.fontSize ?? 14) * textScale;
  return {
    ...getTextStyle({ ...props, fontSize }),
    left: toLength(left - MARGIN),
    width: toLength(width + 2 * MARGIN),
    padding: SIDES.map((side) => toLength(getSpacing(props, "padding", side) ?? 0)).join(" "),
    ...(props.numberOfLines === 1 && { whiteSpace: "pre", overflow: "hidden", textOverflow: "ellipsis" }),
  };
}

export function draw({ name }: ShadowNode, props: Props, state: ViewState): Drawing {
  const box = getBoxStyle(props, state);
  if (name.startsWith("RNSVG")) {
    return drawSvg(name, props, box);
  }
  if (name === "RCTRawText") {
    return { element: "", attributes: { text: String(props.text ?? "") } };
  }
  if (name === "RCTVirtualText") {
    // Android puts half of the space before a letter. Within a text the app spaces none but single ones.
    const margin = props.letterSpacing && `0 ${toLength(Number(props.letterSpacing) / 2)}`;
    const style = { ...getTextStyle({ ...props, letterSpacing: undefined }), margin };
    return toDrawing("span", style, getAccessibility(props));
  }
  if (name === "RCTText") {
    // Who wants all texts bold gets those without a weight of their own so, in the room that they take without it.
    const letters = getLettersStyle({ ...props, fontWeight: props.fontWeight ?? "bold" }, state);
    return toDrawing("div", { ...box, ...letters }, getAccessibility(props));
  }
  if (name === "AndroidTextInput") {
    const hint = toColor(props.placeholderTextColor);
    const style = { ...box, ...getLettersStyle(props, state), "--hint": hint };
    return toDrawing(props.multiline ? "textarea" : "input", style, {
      ...getAccessibility(props),
      type: props.secureTextEntry ? "password" : undefined,
      autocapitalize: props.autoCapitalize,
      placeholder: props.placeholder,
      disabled: props.editable === false || undefined,
      "data-text": props.text ?? "",
      "data-changes": props.mostRecentEventCount ?? 0,
    });
  }
  if (name === "RCTImageView") {
    const [{ uri = "" } = {}] = props.source as { uri?: string }[];
    // What the app brings along lies beside it.
    const src = uri.replace("file:///data/", "/");
    return toDrawing("img", { ...box, objectFit: props.resizeMode }, { ...getAccessibility(props), src });
  }
  if (name === "RCTScrollView" || name === "AndroidHorizontalScrollView") {
    const axis = name === "RCTScrollView" ? "y" : "x";
    const overflow = {
      overflow: "hidden",
      [`overflow-${axis}`]: props.scrollEnabled === false ? "hidden" : "auto",
      // A finger that goes across is left to the app's own gestures.
      touchAction: axis === "y" ? "pan-y" : undefined,
    };
    const { minIndexForVisible } = (props.maintainVisibleContentPosition ?? {}) as Record<string, unknown>;
    return toDrawing(
      "div",
      { ...box, ...overflow },
      { ...getAccessibility(props), "data-first-kept": minIndexForVisible },
    );
  }
  if (name === "RNCWebView") {
    const { uri } = props.newSource as { uri: string };
    return toDrawing("div", box, { "data-url": uri, "data-script": props.injectedJavaScript });
  }
  if (name === "AndroidSwipeRefreshLayout") {
    return toDrawing("div", box, {
      ...getAccessibility(props),
      "data-is-pulled": props.enabled === false ? undefined : true,
    });
  }
  const role = name === "RCTModalHostView" ? { role: "dialog", "aria-label": "Window" } : {};
  return toDrawing("div", box, { ...getAccessibility(props), ...role });
}
