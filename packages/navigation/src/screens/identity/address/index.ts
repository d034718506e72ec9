export { AddressForm } from "./AddressForm";
export { useAddressForm } from "./useAddressForm";
