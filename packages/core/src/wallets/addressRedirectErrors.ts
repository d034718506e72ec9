import { AddressRedirectError } from "../navigation/routeModel";
import { SendAddressValidatorError } from "./SendAddressValidator";

/** Converts an error of the address validator to the redirect error with the same name. */
export function toAddressRedirectError(error: SendAddressValidatorError): AddressRedirectError {
  return AddressRedirectError[SendAddressValidatorError[error] as keyof typeof SendAddressValidatorError];
}

/**
 * Whether to add an address to the scan history, even though this error has kept the app from opening the send form.
 */
export function shouldStoreAddressOnError(error: AddressRedirectError): boolean {
  return (
    error !== AddressRedirectError.EmptyAddress &&
    error !== AddressRedirectError.CannotBePerformedOnUserAddress
  );
}
