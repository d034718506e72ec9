export { ShowTransactionBinding } from "./ShowTransactionBinding";
