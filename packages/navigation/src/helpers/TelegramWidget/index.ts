export { TelegramWidget } from "./TelegramWidget";
