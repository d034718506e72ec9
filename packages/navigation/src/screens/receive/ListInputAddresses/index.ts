export { LargeListInputAddressesBinding } from "./LargeListInputAddressesBinding";
export { ListInputAddressesBinding } from "./ListInputAddressesBinding";
