import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { type Icon, icon, type Length } from "./Icon";

/** A view box that leaves space for a disc around an icon of 24 by 24 units. */
export const DISC_VIEW_BOX = "-10 -10 44 44";

/** Fills a logo with its `color`. Other icons use `color` for their lines, but logos consist of filled shapes. */
export const withColorAsFill = (Logo: ComponentType<SvgProps>) => (props: SvgProps) => (
  <Logo {...props} fill={props.color} />
);

/** Draws a white icon on a coloured disc. */
export function createIconOnDisc(
  Drawing: ComponentType<SvgProps>,
  background: string,
  size: Length,
  radius = 9999,
  viewBox = DISC_VIEW_BOX,
): Icon {
  return icon(
    ({ style, ...props }) => (
      <Drawing
        viewBox={viewBox}
        {...props}
        color="#ffffff"
        style={[{ backgroundColor: background, borderRadius: radius }, style]}
      />
    ),
    size,
  );
}
