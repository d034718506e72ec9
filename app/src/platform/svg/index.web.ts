import { Component, createElement } from "react";
// @ts-expect-error Only browsers have it.
import { unstable_createElement } from "react-native";

/**
 * What all elements of react-native-svg are made of in browsers, which draw SVG by themselves. Its own form, to be
 * touched and animated as well, slows long lists of icons and charts down.
 */
export abstract class WebShape extends Component {
  abstract tag: string;

  override render() {
    // The drawing itself is styled, named and hidden from screen readers as any other view.
    return (this.tag === "svg" ? unstable_createElement : createElement)(this.tag, this.props);
  }
}
