import type { Theme } from "common/views";

export enum DocumentButtonBadgeVariant {
  Success,
  Error,
  Warning,
}

interface BadgeColors {
  /** Of the badge. */
  primary: string;
  /** Of the row that bears it. */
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
