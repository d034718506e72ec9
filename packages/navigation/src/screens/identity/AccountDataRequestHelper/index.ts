export { type AccountDataRecords, AccountDataRequestHelperImpl } from "./AccountDataRequestHelper";
