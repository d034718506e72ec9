/*
 * Provides the views for the IP lists in two forms: as screens that get their values from a route,
 * and as a table by route kind for the card in wide windows. Both use the same views, so a new
 * step must be added to the screens as well as to the table.
 */
import { IpType } from "api";
import { withRouteParams } from "../../../appNavigation";
import { AddIpScreen } from "./AddIpScreen";
import { ClearAllowedListConfirmation } from "./ClearAllowedListConfirmation";
import { DeleteIpConfirmation } from "./DeleteIpConfirmation";
import { IpListScreen } from "./IpListScreen";
import { IpModal } from "./IpModal";
import { AddIpOtpCard, ClearAllowedListOtpCard, DeleteIpOtpCard, UpdateIpOtpCard } from "./IpSettingsOtpCard";

/**
 * Fixes the type, so the route needs no params.
 */
export function ListAllowedIpsBinding() {
  return <IpListScreen type={IpType.Allowed} />;
}

export function ListBlockedIpsBinding() {
  return <IpListScreen type={IpType.Blocked} />;
}

/**
 * These views expect values such as the id and type as plain props, hence the wrapper around each.
 */
export const PromptAddIpBinding = withRouteParams(AddIpScreen);
export const PromptUpdateIpBinding = withRouteParams(IpModal);
export const PromptToDeleteIpBinding = withRouteParams(DeleteIpConfirmation);
/**
 * Takes no props, so it needs no wrapper. The same goes for its code prompt below.
 */
export const PromptToClearAllowedListBinding = ClearAllowedListConfirmation;
export const PromptOtpToAddIpBinding = withRouteParams(AddIpOtpCard);
export const PromptOtpToUpdateIpBinding = withRouteParams(UpdateIpOtpCard);
export const PromptOtpToDeleteIpBinding = withRouteParams(DeleteIpOtpCard);
export const PromptOtpToClearAllowedListBinding = ClearAllowedListOtpCard;

/** Maps routes to the views that a card shows for them in wide windows. */
export const ipListSteps = {
  LIST_ALLOWED_IPS_ROUTE: ListAllowedIpsBinding,
  LIST_BLOCKED_IPS_ROUTE: ListBlockedIpsBinding,
  PROMPT_ADD_IP_ROUTE: AddIpScreen,
  PROMPT_UPDATE_IP_ROUTE: IpModal,
  PROMPT_TO_DELETE_IP_ROUTE: DeleteIpConfirmation,
  PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE: ClearAllowedListConfirmation,
  PROMPT_OTP_TO_ADD_IP_ROUTE: AddIpOtpCard,
  PROMPT_OTP_TO_UPDATE_IP_ROUTE: UpdateIpOtpCard,
  PROMPT_OTP_TO_DELETE_IP_ROUTE: DeleteIpOtpCard,
  PROMPT_OTP_TO_CLEAR_ALLOWED_LIST_ROUTE: ClearAllowedListOtpCard,
};
