import type { Palette } from "common/views";
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { Icon } from "ui/icons";

/** An icon in a colour of the theme, for the tables of routes. */
export function barIcon(Drawing: Icon, color: keyof Palette, size = 22): ReactElement {
  return <BarIcon Drawing={Drawing} color={color} size={size} />;
}

const BarIcon = observer(function BarIcon({
  Drawing,
  color,
  size,
}: {
  Drawing: Icon;
  color: keyof Palette;
  size: number;
}) {
  return <Drawing width={size} height={size} color={useTheme().palette[color]} />;
});
