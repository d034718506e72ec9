import { asScreen } from "../../../appNavigation";
import { LinkAuthenticator } from "./LinkAuthenticator";

export const LinkAuthenticatorBinding = asScreen(LinkAuthenticator);
