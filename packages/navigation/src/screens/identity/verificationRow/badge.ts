import type { Theme } from "common/views";

export enum DocumentButtonBadgeVariant {
  Success,
  Error,
  Warning,
}

interface BadgeColors {
  /** The background of the badge. */
  primary: string;
  /** The background of the row that contains the badge. */
  secondary?: string;
}

export function mapBadgeVariantToColor({
  palette,
}: Pick<Theme, "palette">): Record<DocumentButtonBadgeVariant, BadgeColors> {
  return {
    [DocumentButtonBadgeVariant.Success]: { primary: palette.success },
    [DocumentButtonBadgeVariant.Error]: { primary: palette.error, secondary: palette.additional5 },
    [DocumentButtonBadgeVariant.Warning]: { primary: palette.primary, secondary: palette.additional4 },
  };
}
