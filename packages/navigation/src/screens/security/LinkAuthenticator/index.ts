export { getLinkAuthenticatorTitle } from "./getLinkAuthenticatorTitle";
export { groupLetters, KeyBox } from "./KeyBox";
export { LinkAuthenticator } from "./LinkAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticatorBinding";
export { tellTelegramNeed } from "./tellTelegramNeed";
export { useCloseWhenSetupKeyExpires } from "./useCloseWhenSetupKeyExpires";
export { useSetupKey } from "./useSetupKey";
