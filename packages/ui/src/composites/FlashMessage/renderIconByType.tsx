/*
 * Picks the icon for the variant of a message and colours it from the theme.
 */
import type { FlashMessage } from "common";
import type { Theme } from "common/views";
import type { ReactElement } from "react";
import { CheckMessageSvg, ErrorMessageSvg, InfoMessageSvg, WarningMessageSvg } from "../../icons";

export function renderIconByType(
  variant: FlashMessage["variant"],
  { palette }: Theme,
): ReactElement | undefined {
  // There is no default: without a matching variant the function returns `undefined`, which React
  // renders as nothing, so the message has no icon.
  switch (variant) {
    case "primary":
      return <WarningMessageSvg color={palette.primary} />;
    case "success":
      return <CheckMessageSvg color={palette.success} />;
    case "info":
      return <InfoMessageSvg color={palette.info} />;
    case "danger":
      return <ErrorMessageSvg color={palette.error} />;
  }
}
