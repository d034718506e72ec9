import { AddressRedirectError } from "../navigation/routeModel";
import { SendAddressValidatorError } from "./SendAddressValidator";

/** Converts an error of the address validator to the redirect error with the same name. */
export function toAddressRedirectError(error: SendAddressValidatorError): AddressRedirectError {
  return AddressRedirectError[SendAddressValidatorError[error] as keyof typeof SendAddressValidatorError];
}

/**
 * Whether to keep an address for the user, even though this error has prevented the app from opening the send form. The
 * address is then added to the scan history, or copied to the clipboard.
 */
export function shouldStoreAddressOnError(error: AddressRedirectError): boolean {
  return (
    error !== AddressRedirectError.EmptyAddress &&
    error !== AddressRedirectError.CannotBePerformedOnUserAddress
  );
}
