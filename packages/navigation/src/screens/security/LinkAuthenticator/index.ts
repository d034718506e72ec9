export { getLinkAuthenticatorTitle } from "./getLinkAuthenticatorTitle";
export { LinkAuthenticator } from "./LinkAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticatorBinding";
export { SetupKeyBox } from "./SetupKeyBox";
export { showTelegramSetupMessage } from "./showTelegramSetupMessage";
export { useSetupKey } from "./useSetupKey";
