/*
 * Draws SVG with the browser's own tags. `Svg` goes through React Native's element function, which
 * understands its styles and accessibility props, while `element` makes the components for the
 * tags inside it, which hand their props to React unchanged.
 */
import { type ComponentProps, createElement } from "react";
// @ts-expect-error Only browsers have it.
import { unstable_createElement } from "react-native";

/**
 * The elements of react-native-svg, for browsers, which draw SVG by themselves. Its own ones, made to be touched and
 * animated as well, slow long lists of icons and charts down.
 */
export function Svg(props: ComponentProps<"svg">) {
  // Styled, named and hidden from screen readers as any other view.
  return unstable_createElement("svg", props);
}
/**
 * The library exports `Svg` both by name and as its default, so both kinds of import have to work.
 */
export default Svg;

/**
 * Call this once for each tag, when the module loads. A call during rendering would create a new
 * component type each time, and React would then discard and rebuild everything below it.
 */
function element<Tag extends keyof React.JSX.IntrinsicElements>(tag: Tag) {
  // `Tag` is inferred from the argument, so `element("circle")` accepts the props of `<circle>`,
  // and a misspelled tag doesn't compile.
  return (props: ComponentProps<Tag>) => createElement(tag, props);
}

export const Circle = element("circle");
/**
 * SVG tags are case-sensitive, so keep the capital letter: `clippath` would be an unknown element
 * that clips nothing.
 */
export const ClipPath = element("clipPath");
export const Defs = element("defs");
export const Ellipse = element("ellipse");
/**
 * The tags that start with `fe` are the steps of a filter, and only have an effect inside
 * `Filter`.
 */
export const FeBlend = element("feBlend");
export const FeColorMatrix = element("feColorMatrix");
export const FeComponentTransfer = element("feComponentTransfer");
export const FeComposite = element("feComposite");
export const FeConvolveMatrix = element("feConvolveMatrix");
export const FeDiffuseLighting = element("feDiffuseLighting");
export const FeDisplacementMap = element("feDisplacementMap");
export const FeDistantLight = element("feDistantLight");
export const FeDropShadow = element("feDropShadow");
export const FeFlood = element("feFlood");
export const FeFuncA = element("feFuncA");
export const FeFuncB = element("feFuncB");
export const FeFuncG = element("feFuncG");
export const FeFuncR = element("feFuncR");
export const FeGaussianBlur = element("feGaussianBlur");
export const FeImage = element("feImage");
export const FeMerge = element("feMerge");
export const FeMergeNode = element("feMergeNode");
export const FeMorphology = element("feMorphology");
export const FeOffset = element("feOffset");
export const FePointLight = element("fePointLight");
export const FeSpecularLighting = element("feSpecularLighting");
export const FeSpotLight = element("feSpotLight");
export const FeTile = element("feTile");
export const FeTurbulence = element("feTurbulence");
export const Filter = element("filter");
export const ForeignObject = element("foreignObject");
export const G = element("g");
/**
 * Within this module, this name hides the browser's global `Image`, as `Text` does below.
 */
export const Image = element("image");
export const Line = element("line");
export const LinearGradient = element("linearGradient");
export const Marker = element("marker");
export const Mask = element("mask");
export const Path = element("path");
export const Pattern = element("pattern");
export const Polygon = element("polygon");
export const Polyline = element("polyline");
export const RadialGradient = element("radialGradient");
export const Rect = element("rect");
export const Stop = element("stop");
/**
 * Gets its capital letter only in the export below. A constant named `Symbol` would hide
 * JavaScript's built-in `Symbol` in this module.
 */
const symbol = element("symbol");
export const TSpan = element("tspan");
export const Text = element("text");
export const TextPath = element("textPath");
export const Use = element("use");
export { symbol as Symbol };
