/*
 * Looks up a platform in a static table, and renders its icon with the theme's background colour
 * and the platform's own colour.
 */
import { type Palette, useTheme } from "common/views";
import { PlatformType } from "core";
import { AndroidSvg, ChromeSvg, DesktopSvg, type Icon as IconView, IosSvg, TelegramSvg } from "../../icons";

/**
 * A function, because the table is built once at load time, while the palette is only known during
 * rendering.
 */
type Background = (palette: Palette) => string;

const ICONS: Partial<Record<string, [IconView, Background]>> = {
  [PlatformType.ANDROID]: [AndroidSvg, ({ success }) => success],
  [PlatformType.IOS]: [IosSvg, ({ uiSystem }) => uiSystem],
  [PlatformType.WEB]: [DesktopSvg, ({ info }) => info],
  [PlatformType.CHROME]: [ChromeSvg, ({ info }) => info],
  [PlatformType.TELEGRAM]: [TelegramSvg, () => "#229ED9"],
};

/** The icon of the platform that a session runs on. Renders nothing for an unknown platform. */
export function DeviceIcon({ type }: { type: PlatformType }) {
  const { palette } = useTheme();
  // Without the empty array, destructuring would throw for a platform that has no entry.
  const [Icon, getBackground] = ICONS[type] ?? [];
  return Icon && getBackground ? (
    <Icon color={palette.background} secondColor={getBackground(palette)} />
  ) : null;
}
