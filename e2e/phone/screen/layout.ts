/*
 * Turns React's tree of views into frames by keeping a matching tree of Yoga nodes. `calculate`
 * walks the views, `place` builds or reuses one Yoga node per tag, and `setStyle` copies the props
 * that affect the layout. Texts and text fields are leaves: Yoga asks for their size through a
 * callback, which collects styled parts with `readText` and hands them to `measureText`. The Yoga
 * nodes survive between layouts, so `getFrame` and the default width in `getTextScale` reflect the
 * latest `calculate`.
 */
import { Direction, Display, Edge, Errata, Gutter, loadYoga, MeasureMode } from "yoga-layout/load";
import { DENSITY } from "../phoneProperties";
import { getFontScaleToFit, measureText, scaleText, type TextPart } from "./measureText";

/**
 * React's description of a view. Each change creates a new node, which shares all unchanged parts with the previous
 * one.
 */
export interface ShadowNode {
  /**
   * Identifies the view across changes. `Layout` finds the Yoga node of an earlier layout by it.
   */
  readonly tag: number;
  readonly name: string;
  readonly props: Record<string, unknown>;
  readonly children: ShadowNode[];
  readonly handle: unknown;
}

/** The position and size of a view in points. The position is relative to the parent, unless stated otherwise. */
export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

const Yoga = await loadYoga();
type YogaNode = ReturnType<typeof Yoga.Node.create>;

/** The same settings as in React Native's `YogaLayoutableShadowNode.cpp`. */
const config = Yoga.Config.create();
config.setUseWebDefaults(false);
config.setErrata(Errata.All);
// Yoga rounds positions and sizes to whole pixels, which are 1 / `DENSITY` points each.
config.setPointScaleFactor(DENSITY);

/**
 * The keys are the parts of prop names that denote a side: "Left" leads to `marginLeft`,
 * `paddingLeft`, `borderLeftWidth` and `left`, and "" to `margin`, `padding`, `borderWidth` and
 * `inset`.
 */
const EDGES = {
  "": Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
};
/**
 * The order matters in this list and the next three: the index of a word is the number of the same
 * choice in Yoga's enum. "center" is 2 here, but 1 in `JUSTIFY`.
 */
const ALIGN = [
  "auto",
  "flex-start",
  "center",
  "flex-end",
  "stretch",
  "baseline",
  "space-between",
  "space-around",
  "space-evenly",
];
const JUSTIFY = ["flex-start", "center", "flex-end", "space-between", "space-around", "space-evenly"];
const DIRECTIONS = ["column", "column-reverse", "row", "row-reverse"];
const WRAPS = ["nowrap", "wrap", "wrap-reverse"];
const SIZES = ["Width", "Height", "MinWidth", "MinHeight", "MaxWidth", "MaxHeight"] as const;
const NUMBERS = ["Flex", "FlexGrow", "FlexShrink"] as const;

type Size = number | `${number}%` | undefined;

/**
 * Accepts numbers and percentages such as "50%". Anything else, such as "auto", becomes undefined,
 * and the callers then leave Yoga's default in place.
 */
function readSize(value: unknown): Size {
  return typeof value === "number" || (typeof value === "string" && /^-?[\d.]+%$/.test(value))
    ? (value as Size)
    : undefined;
}

/**
 * Sets the props that are present, but doesn't reset those that are absent. So it needs a fresh
 * Yoga node, or values from earlier props would remain.
 */
function setStyle(yoga: YogaNode, props: Record<string, unknown>): void {
  const choose = (set: (choice: number) => void, choices: string[], value: unknown) => {
    if (typeof value === "string" && choices.includes(value)) {
      // The setter arrives detached from its object, so it has to be called with `yoga` as `this`.
      set.call(yoga, choices.indexOf(value));
    }
  };
  for (const name of SIZES) {
    const value = readSize(props[name[0]?.toLowerCase() + name.slice(1)]);
    if (value !== undefined) {
      yoga[`set${name}`](value);
    }
  }
  for (const name of NUMBERS) {
    const value = props[name[0]?.toLowerCase() + name.slice(1)];
    if (typeof value === "number") {
      yoga[`set${name}`](value);
    }
  }
  // Yoga itself lets a specific edge win over a general one, so the order of the edges doesn't
  // matter.
  for (const [name, edge] of Object.entries(EDGES)) {
    const margin = props[`margin${name}`];
    if (margin === "auto") {
      yoga.setMarginAuto(edge);
    } else if (readSize(margin) !== undefined) {
      yoga.setMargin(edge, readSize(margin));
    }
    if (readSize(props[`padding${name}`]) !== undefined) {
      yoga.setPadding(edge, readSize(props[`padding${name}`]));
    }
    const border = props[`border${name}Width`];
    if (typeof border === "number") {
      yoga.setBorder(edge, border);
    }
    const position = readSize(props[name === "" ? "inset" : name.toLowerCase()]);
    if (position !== undefined) {
      yoga.setPosition(edge, position);
    }
  }
  const basis = props.flexBasis;
  if (readSize(basis) !== undefined) {
    yoga.setFlexBasis(readSize(basis));
  }
  choose(yoga.setFlexDirection, DIRECTIONS, props.flexDirection);
  choose(yoga.setFlexWrap, WRAPS, props.flexWrap);
  choose(yoga.setAlignItems, ALIGN, props.alignItems);
  choose(yoga.setAlignSelf, ALIGN, props.alignSelf);
  choose(yoga.setAlignContent, ALIGN, props.alignContent);
  choose(yoga.setJustifyContent, JUSTIFY, props.justifyContent);
  for (const [name, gutter] of [
    ["gap", Gutter.All],
    ["rowGap", Gutter.Row],
    ["columnGap", Gutter.Column],
  ] as const) {
    if (readSize(props[name]) !== undefined) {
      yoga.setGap(gutter, readSize(props[name]));
    }
  }
  if (props.aspectRatio !== undefined) {
    // Accepts a number or a fraction: 1.5 becomes 1.5 / 1, and "16/9" becomes 16 / 9.
    const [width = 1, height = 1] = String(props.aspectRatio).split("/").map(Number);
    yoga.setAspectRatio(width / height);
  }
  choose(yoga.setPositionType, ["static", "relative", "absolute"], props.position);
  choose(yoga.setOverflow, ["visible", "hidden", "scroll"], props.overflow);
  if (props.display === "none") {
    yoga.setDisplay(Display.None);
  }
}

/** Returns the padding or margin on one side. The most specific prop takes precedence. */
export function getSpacing(props: Record<string, unknown>, kind: string, side: string): number | undefined {
  const axis = side === "Top" || side === "Bottom" ? "Vertical" : "Horizontal";
  // With `padding: 8` and `paddingHorizontal: 12`, the left side gets 12 and the top gets 8. A
  // percentage also takes precedence, but then the result is undefined.
  const space = props[kind + side] ?? props[kind + axis] ?? props[kind];
  return typeof space === "number" ? space : undefined;
}

/**
 * Must return the same object while nothing has changed, because `place` compares the results by
 * identity and rebuilds the Yoga node if they differ.
 */
type GetProps = (node: ShadowNode) => Record<string, unknown>;

/** Returns the parts of a text, each with the style that it inherits. */
function readText(node: ShadowNode, getProps: GetProps, inherited?: TextPart): TextPart[] {
  const props = getProps(node);
  const isUpperCase = props.textTransform === "uppercase" || inherited?.isUpperCase;
  const text = typeof props.text === "string" ? props.text : "";
  const part: TextPart = {
    text: isUpperCase ? text.toUpperCase() : text,
    isUpperCase,
    fontSize: (props.fontSize as number | undefined) ?? inherited?.fontSize ?? 14,
    fontWeight: readWeight(props.fontWeight) ?? inherited?.fontWeight ?? 400,
    lineHeight: (props.lineHeight as number | undefined) ?? inherited?.lineHeight,
    letterSpacing: (props.letterSpacing as number | undefined) ?? inherited?.letterSpacing ?? 0,
  };
  // Raw texts and text fields carry the characters. Other nodes only pass their style on to their
  // children, so a text without children has no parts.
  return node.name === "RCTRawText" || node.name === "AndroidTextInput"
    ? [part]
    : node.children.flatMap((child) => readText(child, getProps, part));
}

/**
 * Turns "600" into 600. A missing or unknown weight becomes undefined, so that `readText` falls
 * back to the inherited one.
 */
function readWeight(weight: unknown): number | undefined {
  return weight === "bold" ? 700 : weight === "normal" ? 400 : Number(weight ?? undefined) || undefined;
}

/**
 * What a Yoga node was built from, and the child nodes last given to it. `place` compares these
 * with the new tree.
 */
interface Place {
  node: ShadowNode;
  props: Record<string, unknown>;
  yoga: YogaNode;
  children: YogaNode[];
}

/** Calculates the positions and sizes of all views with React Native's own layout engine. */
export class Layout {
  /**
   * Owns the Yoga nodes by tag. They are in WebAssembly memory, which isn't garbage collected, so
   * each entry that is replaced or deleted must be freed.
   */
  private readonly places = new Map<number, Place>();
  private readonly root = Yoga.Node.createWithConfig(config);
  private rootChildren: YogaNode[] = [];

  constructor(
    /** Returns the props from React, combined with those from animations and from the phone itself. */
    private readonly getProps: GetProps,
  ) {}

  calculate(views: ShadowNode[], width: number, height: number): void {
    const alive = new Set<number>();
    const children = views.map((view) => this.place(view, alive));
    this.rootChildren = setChildren(this.root, this.rootChildren, children);
    // Views that the walk didn't reach are gone. This comes after the new children have been set,
    // so that the remaining tree no longer refers to the freed nodes.
    for (const [tag, { yoga }] of this.places) {
      if (!alive.has(tag)) {
        this.places.delete(tag);
        yoga.free();
      }
    }
    this.root.setWidth(width);
    this.root.setHeight(height);
    this.root.calculateLayout(width, height, Direction.LTR);
  }

  /** Returns a view's position and size, or zeros if Yoga hasn't laid out the view yet. */
  getFrame(tag: number): Frame {
    const yoga = this.places.get(tag)?.yoga;
    // Yoga reports NaN for sizes that it hasn't calculated. `||` turns that into 0, which `??`
    // wouldn't.
    return {
      left: yoga?.getComputedLeft() || 0,
      top: yoga?.getComputedTop() || 0,
      width: yoga?.getComputedWidth() || 0,
      height: yoga?.getComputedHeight() || 0,
    };
  }

  /** Returns the factor by which a text shrinks to fit into its number of lines, or 1 if it isn't allowed to shrink. */
  getTextScale(node: ShadowNode, maxWidth = this.getFrame(node.tag).width): number {
    const { numberOfLines, adjustsFontSizeToFit } = node.props;
    // A text of size 20 that first fits at size 18 gets about 0.9. Without a line limit, or before
    // the text has a width, there is nothing to fit it into.
    return adjustsFontSizeToFit && numberOfLines && maxWidth > 0
      ? getFontScaleToFit(readText(node, this.getProps), maxWidth, Number(numberOfLines))
      : 1;
  }

  /** Updates a view and its children in the layout engine, but only what has changed since the last layout. */
  private place(node: ShadowNode, alive: Set<number>): YogaNode {
    alive.add(node.tag);
    const isLeaf =
      node.name === "RCTText" || node.name === "AndroidTextInput" || node.name.startsWith("RNSVG");
    const props = this.getProps(node);
    let place = this.places.get(node.tag);
    // A leaf is also rebuilt when just its node has changed. Its measure function holds on to the
    // node, and a change in a nested text creates a new node for the text around it, even if the
    // props of that stay the same.
    if (!place || place.props !== props || (isLeaf && place.node !== node)) {
      place?.yoga.free();
      const yoga = Yoga.Node.createWithConfig(config);
      setStyle(yoga, props);
      if (isLeaf) {
        // Without a limit, Yoga's width has no meaning, so the text is measured as if it had
        // endless room.
        yoga.setMeasureFunc((width, mode) =>
          this.measureLeaf(node, mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width),
        );
      }
      // The empty list makes `setChildren` insert the children into the new Yoga node, even if
      // they themselves are unchanged.
      place = { node, props, yoga, children: [] };
      this.places.set(node.tag, place);
    }
    place.node = node;
    if (!isLeaf) {
      const children = node.children.map((child) => this.place(child, alive));
      place.children = setChildren(place.yoga, place.children, children);
    }
    return place.yoga;
  }

  private measureLeaf(node: ShadowNode, maxWidth: number) {
    const { numberOfLines, placeholder, multiline } = node.props;
    if (node.name === "RCTText") {
      // The scale is computed for the width that Yoga is trying out, because the frame from the
      // last layout may be outdated.
      const parts = scaleText(readText(node, this.getProps), this.getTextScale(node, maxWidth));
      return measureText(parts, maxWidth, Number(numberOfLines) || undefined);
    }
    if (node.name === "AndroidTextInput") {
      const [part] = readText(node, this.getProps);
      // An empty field is measured by its placeholder.
      const text = part?.text || String(placeholder ?? "") || " ";
      return measureText(part ? [{ ...part, text }] : [], maxWidth, multiline ? undefined : 1);
    }
    // Drawings have no size of their own. They get it from their style or from the views around
    // them.
    return { width: 0, height: 0 };
  }
}

/**
 * Returns the new list, which the caller must keep for the next comparison. If the children are
 * the same nodes in the same order, Yoga isn't touched and can reuse its earlier results.
 */
function setChildren(parent: YogaNode, before: YogaNode[], children: YogaNode[]): YogaNode[] {
  if (children.length !== before.length || children.some((child, index) => child !== before[index])) {
    // Asks Yoga for the children instead of going through `before`, which may contain nodes that
    // `place` has already freed.
    while (parent.getChildCount() > 0) {
      parent.removeChild(parent.getChild(0));
    }
    children.forEach((child, index) => {
      parent.insertChild(child, index);
    });
  }
  return children;
}
