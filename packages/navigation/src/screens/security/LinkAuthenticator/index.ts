export { getLinkAuthenticatorTitle } from "./getLinkAuthenticatorTitle";
export { LinkAuthenticator } from "./LinkAuthenticator";
export { LinkAuthenticatorBinding } from "./LinkAuthenticatorBinding";
export { SetupKeyBox } from "./SetupKeyBox";
export { showTelegramSetupMessage } from "./showTelegramSetupMessage";
export { useCloseWhenSetupKeyExpires } from "./useCloseWhenSetupKeyExpires";
export { useSetupKey } from "./useSetupKey";
