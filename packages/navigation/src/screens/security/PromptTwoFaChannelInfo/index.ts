export { PromptTwoFaChannelInfoBinding } from "./PromptTwoFaChannelInfoBinding";
