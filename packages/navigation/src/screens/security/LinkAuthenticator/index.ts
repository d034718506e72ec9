export { getLinkAuthenticatorTitle } from "./getLinkAuthenticatorTitle";
export { groupLetters, KeyBox } from "./KeyBox";
export { LinkAuthenticator } from "./LinkAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticatorBinding";
export { showTelegramStep } from "./showTelegramStep";
export { useCloseWhenSetupKeyExpires } from "./useCloseWhenSetupKeyExpires";
export { useSetupKey } from "./useSetupKey";
