export { FlashMessageInstance } from "./FlashMessageInstance";
