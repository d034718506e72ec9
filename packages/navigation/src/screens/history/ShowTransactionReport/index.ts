export { ShowTransactionReportBinding } from "./ShowTransactionReportBinding";
