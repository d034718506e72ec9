export { MoneyText } from "./MoneyText";
