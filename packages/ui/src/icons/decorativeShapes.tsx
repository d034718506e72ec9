import { Path, Svg } from "react-native-svg";
import { icon } from "./Icon";

/**
 * Rounds the inner corner between a tab and the area below it. Use it as it is on the left of the tab, and mirrored on
 * the right.
 */
export const RoundShape = icon(
  (props) => (
    <Svg viewBox="0 0 9 9" fill="none" {...props}>
      <Path fill="currentColor" d="M9 0v9H0a9 9 0 0 0 9-9Z" />
    </Svg>
  ),
  9,
);

/** Rounds the inner corner between a settings button and the panel below it. */
export const SettingsButtonDecor = icon(
  (props) => (
    <Svg viewBox="0 0 10 10" fill="none" {...props}>
      <Path fill="currentColor" d="M10 0v10H0a10 10 0 0 0 10-10Z" />
    </Svg>
  ),
  10,
);
