import type { ComponentType } from "react";
import { CARD, FORCED, MODAL, type OtpLayout, SWITCH_SCREEN } from "../otpLayout";
import { CardOtpLayout } from "./CardOtpLayout";
import { ForcedOtpLayout } from "./ForcedOtpLayout";
import { ModalOtpLayout } from "./ModalOtpLayout";
import { OptionalOtpLayout } from "./OptionalOtpLayout";
import type { OtpLayoutProps } from "./OtpLayoutProps";
import { SwitchScreenOtpLayout } from "./SwitchScreenOtpLayout";

export function getOtpLayoutComponent(layout?: OtpLayout): ComponentType<OtpLayoutProps> {
  switch (layout) {
    case FORCED:
      return ForcedOtpLayout;
    case CARD:
      return CardOtpLayout;
    case MODAL:
      return ModalOtpLayout;
    case SWITCH_SCREEN:
      return SwitchScreenOtpLayout;
    default:
      return OptionalOtpLayout;
  }
}
