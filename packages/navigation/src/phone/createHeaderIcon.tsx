import type { Palette } from "common/views";
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { Icon } from "ui/icons";

/** Creates an icon in one of the theme's colours, for use in `phoneRoutes`. */
export function createHeaderIcon(Icon: Icon, color: keyof Palette): ReactElement {
  return <HeaderIcon Icon={Icon} color={color} />;
}

const HeaderIcon = observer(function HeaderIcon({ Icon, color }: { Icon: Icon; color: keyof Palette }) {
  return <Icon width={22} height={22} color={useTheme().palette[color]} />;
});
