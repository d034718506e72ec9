import { type Frame, getSpacing, type ShadowNode } from "./layout";

/** How a browser shows a view: as an element with attributes, or as plain text. */
export interface Drawing {
  element: string;
  attributes: Record<string, string>;
  /** HTML for content that React doesn't treat as separate views. */
  content?: string;
}

type Props = Record<string, unknown>;

/** The state of a view that affects how it is drawn, in addition to its props. */
export interface ViewState extends Frame {
  canTouch: boolean;
  isDetached: boolean;
  /** Whether the view has an animation that never ends. */
  isEndless: boolean;
  /** The factor by which the text has been shrunk. */
  textScale: number;
}

/**
 * React Native's roles that have a different name in ARIA. Dialogs get no role, because screen readers on phones only
 * treat separate windows as dialogs.
 */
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
/** The possible values of three SVG props. The SVG library passes each value as its index in the list. */
const FILL_RULES = ["evenodd", "nonzero"];
const CAPS = ["butt", "round", "square"];
const JOINS = ["miter", "round", "bevel"];
const CORNERS = ["TopLeft", "TopRight", "BottomRight", "BottomLeft"];
const SIDES = ["Top", "Right", "Bottom", "Left"];

const toKebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const toLength = (value: unknown) => (typeof value === "number" ? `${value}px` : String(value));

/** Converts a number with eight bits each for alpha, red, green and blue to a CSS colour. */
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

/** Only supports linear gradients, because the app has no others. */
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
    // Make sure that flows can't find a view that the user can't see.
    visibility: isDetached || Number(props.opacity ?? 1) < 0.01 ? "hidden" : undefined,
    animation: isEndless ? "endless 1s infinite" : undefined,
    zIndex: props.zIndex ?? 0,
    transform: toTransform(props.transform),
    backgroundColor: toColor(props.backgroundColor),
    backgroundImage: toGradient(props.experimental_backgroundImage),
    borderRadius: props.borderRadius && toLength(props.borderRadius),
    boxShadow: toShadow(props.boxShadow),
    // Use "clip", because browsers can still scroll a view with "overflow: hidden".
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

/** Converts the stops of a gradient to SVG. Their positions and colours alternate in the list. */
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
  // `propList` names the fill and stroke props that the element sets itself. The element inherits the others from the
  // group around it.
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

/**
 * The extra room on each side of a text, in points. Text needs it because browsers add up the widths of letters less
 * precisely than `measureText.ts`.
 */
const MARGIN = 0.25;

/** Returns the styles that texts and text fields need in addition to those of `getBoxStyle`. */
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

export function describeView({ name }: ShadowNode, props: Props, state: ViewState): Drawing {
  const box = getBoxStyle(props, state);
  if (name.startsWith("RNSVG")) {
    return drawSvg(name, props, box);
  }
  if (name === "RCTRawText") {
    return { element: "", attributes: { text: String(props.text ?? "") } };
  }
  if (name === "RCTVirtualText") {
    // Android puts half of the letter spacing on each side of a character, but browsers put all of it on the right. So
    // use a margin on both sides instead. This only works for a single character.
    const margin = props.letterSpacing && `0 ${toLength(Number(props.letterSpacing) / 2)}`;
    const style = { ...getTextStyle({ ...props, letterSpacing: undefined }), margin };
    return toDrawing("span", style, getAccessibility(props));
  }
  if (name === "RCTText") {
    // If the user prefers bold text, Android uses bold wherever no font weight is set. But React Native measures such
    // text as regular text. Always simulate this preference, so that `findScreenProblems` reports text that doesn't fit.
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
    // The app's own images are in the same folder as the page.
    const src = uri.replace("file:///data/", "/");
    return toDrawing("img", { ...box, objectFit: props.resizeMode }, { ...getAccessibility(props), src });
  }
  if (name === "RCTScrollView" || name === "AndroidHorizontalScrollView") {
    const axis = name === "RCTScrollView" ? "y" : "x";
    const overflow = {
      overflow: "hidden",
      [`overflow-${axis}`]: props.scrollEnabled === false ? "hidden" : "auto",
      // Leave horizontal movements to the app's own gestures.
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
