import { AddressRedirectError } from "../navigation/routeModel";
import { SendAddressValidatorError } from "./SendAddressValidator";

/** The error of the same name. */
export function toAddressRedirectError(error: SendAddressValidatorError): AddressRedirectError {
  return AddressRedirectError[SendAddressValidatorError[error] as keyof typeof SendAddressValidatorError];
}

/** Whether the history of scanned addresses keeps an address that led nowhere. */
export function shouldStoreAddressOnError(error: AddressRedirectError): boolean {
  return (
    error !== AddressRedirectError.EmptyAddress &&
    error !== AddressRedirectError.CannotBePerformedOnUserAddress
  );
}
