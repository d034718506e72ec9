/*
 * Adapts `LinkAuthenticator`, which takes plain props, to the navigation.
 */
import { withRouteParams } from "../../../appNavigation";
import { LinkAuthenticator } from "./LinkAuthenticator";

export const LinkAuthenticatorBinding = withRouteParams(LinkAuthenticator);
