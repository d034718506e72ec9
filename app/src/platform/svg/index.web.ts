import { Component, createElement } from "react";
// @ts-expect-error This function only exists in browsers.
import { unstable_createElement } from "react-native";

/**
 * The base class of all react-native-svg elements in browsers. It replaces the library's own one, which also supports
 * touches and animations, but makes long lists of icons and charts slow.
 */
export abstract class WebShape extends Component {
  abstract tag: string;

  override render() {
    // Render the `svg` element like a React Native view, so that it can be styled, labelled and hidden from screen
    // readers.
    return (this.tag === "svg" ? unstable_createElement : createElement)(this.tag, this.props);
  }
}
