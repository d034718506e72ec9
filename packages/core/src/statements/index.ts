export { MobileTransactionReportImpl } from "./MobileTransactionReportImpl";
