export { getLinkAuthenticatorTitle } from "./getLinkAuthenticatorTitle";
export { groupLetters, KeyBox } from "./KeyBox";
export { LinkAuthenticator } from "./LinkAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticatorBinding";
export { useSetupKey } from "./useSetupKey";
