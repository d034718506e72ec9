export { DocumentButtonBadgeVariant, mapBadgeVariantToColor } from "./badge";
export { VerificationTouchableListItem } from "./VerificationTouchableListItem";
