export { AuthNavigationHelperImpl } from "./AuthNavigationHelperImpl";
export {
  ASK_NEW_PIN,
  ASK_OTP,
  ASK_PIN,
  type AuthRoute,
  type AuthRouteKind,
  CONGRATULATE,
  PRE_CLOSE_MESSAGE,
  SHOW_ACCOUNT_ERROR,
  SHOW_AUTH_ERROR,
  SHOW_CONNECTION_ERROR,
  SHOW_CRITICAL_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  TOKEN_EXPIRED_ERROR,
  WELCOME,
} from "./authRoute";
