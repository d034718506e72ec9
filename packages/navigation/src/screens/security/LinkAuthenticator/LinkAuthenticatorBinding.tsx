import { asScreen } from "../../../way";
import { LinkAuthenticator } from "./LinkAuthenticator";

export const LinkAuthenticatorBinding = asScreen(LinkAuthenticator);
