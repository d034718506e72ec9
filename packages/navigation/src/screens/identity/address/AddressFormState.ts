/*
 * Gives the address form a text value and a setter for each field, on top of the typed and saved
 * values that the base class manages.
 */
import type { AddressDataValue } from "../accountData";
import { AccountDataFormState } from "../forms";

export class AddressFormState extends AccountDataFormState<AddressDataValue> {
  get country(): string {
    return this._getText("country");
  }

  get city(): string {
    return this._getText("city");
  }

  get street(): string {
    return this._getText("street");
  }

  /** The postal code. */
  get index(): string {
    return this._getText("index");
  }

  /**
   * The setters are arrow functions, so they can be passed as onChangeText without losing this.
   */
  readonly setCountry = (country: string): void => this.type({ country });
  readonly setCity = (city: string): void => this.type({ city });
  readonly setStreet = (street: string): void => this.type({ street });
  readonly setIndex = (index: string): void => this.type({ index });

  /**
   * Reads through the getters, so the result has all four keys.
   */
  getValue(): AddressDataValue {
    const { country, city, street, index } = this;
    return { country, city, street, index };
  }
}
