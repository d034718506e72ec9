/*
 * Maps the layout chosen by the parent to the component that arranges the parts of the code
 * prompt.
 */
import type { ComponentType } from "react";
import { CARD, FORCED, MODAL, type OtpLayout, SWITCH_SCREEN } from "../otpLayout";
import { CardFrame } from "./CardFrame";
import { ForcedFrame } from "./ForcedFrame";
import { ModalFrame } from "./ModalFrame";
import { OptionalFrame } from "./OptionalFrame";
import type { OtpFrameProps } from "./OtpFrameProps";
import { SwitchScreenFrame } from "./SwitchScreenFrame";

export function getOtpFrame(layout?: OtpLayout): ComponentType<OtpFrameProps> {
  switch (layout) {
    case FORCED:
      return ForcedFrame;
    case CARD:
      return CardFrame;
    case MODAL:
      return ModalFrame;
    case SWITCH_SCREEN:
      return SwitchScreenFrame;
    // An omitted layout ends up here, too.
    default:
      return OptionalFrame;
  }
}
