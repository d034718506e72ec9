import type { FlashMessage } from "common";
import { sized, type Theme } from "common/views";
import type { ReactElement } from "react";
import { CheckMessageSvg, ErrorMessageSvg, InfoMessageSvg, WarningMessageSvg } from "../../icons";

const PrimaryIcon = sized(WarningMessageSvg, 24);
const SuccessIcon = sized(CheckMessageSvg, 24);
const InfoIcon = sized(InfoMessageSvg, 24);
const DangerIcon = sized(ErrorMessageSvg, 24);

export function renderIconByType(
  variant: FlashMessage["variant"],
  { palette }: Theme,
): ReactElement | undefined {
  switch (variant) {
    case "primary":
      return <PrimaryIcon color={palette.primary} />;
    case "success":
      return <SuccessIcon color={palette.success} />;
    case "info":
      return <InfoIcon color={palette.info} />;
    case "danger":
      return <DangerIcon color={palette.error} />;
  }
}
