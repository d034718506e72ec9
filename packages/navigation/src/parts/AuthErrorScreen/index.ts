export { AuthErrorScreen, type AuthErrorScreenProps } from "./AuthErrorScreen";
export { ErrorNotice } from "./ErrorNotice";
export { getErrorContent } from "./getErrorContent";
