import type { Palette } from "common/views";
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { Icon } from "ui/icons";

/** Creates an icon in one of the theme's colours, for use in the tables of routes. */
export function headerIcon(Drawing: Icon, color: keyof Palette): ReactElement {
  return <HeaderIcon Drawing={Drawing} color={color} />;
}

const HeaderIcon = observer(function HeaderIcon({ Drawing, color }: { Drawing: Icon; color: keyof Palette }) {
  return <Drawing width={22} height={22} color={useTheme().palette[color]} />;
});
