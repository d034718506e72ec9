export { AccountDataRequestHelperImpl } from "./AccountDataRequestHelper";
export {
  type AccountDataRecord,
  AccountDataStatus,
  AccountDataType,
  type AddressDataRecord,
  type AddressDataValue,
  dataCanBeEdited,
  dataCanBeReviewed,
  getAddress,
  getFullName,
  type PersonalDataRecord,
  type PersonalDataValue,
} from "./accountData";
export { AccountVerificationProgress, getVerificationProgress } from "./verificationProgress";
