import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { type Icon, icon, type Length } from "./Icon";

/** Leaves room around a sign of 24 by 24 for the disc that it stands on. */
export const ROOM_FOR_DISC = "-10 -10 44 44";

/** Logos are surfaces: they are filled with the colour that other icons draw their lines in. */
export const fillWithColor = (Logo: ComponentType<SvgProps>) => (props: SvgProps) => (
  <Logo {...props} fill={props.color} />
);

/** A white sign on a coloured disc. */
export function onDisc(
  Sign: ComponentType<SvgProps>,
  ground: string,
  size: Length,
  radius = 9999,
  viewBox = ROOM_FOR_DISC,
): Icon {
  return icon(
    ({ style, ...props }) => (
      <Sign
        viewBox={viewBox}
        {...props}
        color="#ffffff"
        style={[{ backgroundColor: ground, borderRadius: radius }, style]}
      />
    ),
    size,
  );
}
