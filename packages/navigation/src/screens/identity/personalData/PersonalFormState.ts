/*
 * Holds what the user types under the field names of the saved data, checks it and builds the
 * value to save. The setters hand partial updates to `type` of the base class, while `submit`
 * remembers the typed object of that moment. Errors exist only as long as the remembered object is
 * still the current one, so `submit` has to run before `isValid` says anything about the input.
 */
import { getOptionalString } from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { PersonalDataValue } from "../accountData";
import { AccountDataFormState } from "../forms";
import { type BirthdayErrors, formatDate, getBirthdayError } from "./birthday";

interface PersonalFormErrors {
  firstName: boolean;
  lastName: boolean;
  birthday?: BirthdayErrors;
}

/** Reports errors after the user has tried to submit the form, and stops as soon as they type again. */
export class PersonalFormState extends AccountDataFormState<PersonalDataValue> {
  /**
   * Held by reference, because `errorMap` compares it with `typed` by identity, not by content.
   */
  private _submitted?: Partial<PersonalDataValue> = undefined;

  constructor(typed?: Partial<PersonalDataValue>) {
    super(typed);
    makeObservable<this, "_submitted">(this, { _submitted: observableRef, submit: action });
  }

  get firstName(): string {
    return this._getText("first_name");
  }

  get lastName(): string {
    return this._getText("last_name");
  }

  get birthday(): string {
    return this._getText("birthday");
  }

  get errorMap(): PersonalFormErrors | undefined {
    return this._submitted === this.typed ? getPersonalFormErrors(this) : undefined;
  }

  /**
   * Also true while `errorMap` is undefined, that is, before a submit and after a later edit.
   */
  get isValid(): boolean {
    return !Object.values(this.errorMap ?? {}).some(Boolean);
  }

  readonly setFirstName = (first_name: string): void => this.type({ first_name });
  readonly setLastName = (last_name: string): void => this.type({ last_name });
  readonly setBirthday = (text: string): void => this.type({ birthday: formatDate(text) });

  submit(): void {
    this._submitted = this.typed;
  }

  getValue(): PersonalDataValue {
    return {
      first_name: this.firstName.trim(),
      last_name: this.lastName.trim(),
      birthday: getOptionalString(this.birthday),
    };
  }
}

/**
 * Trims the names like `getValue` does, so a name made only of spaces counts as missing.
 */
function getPersonalFormErrors({
  firstName,
  lastName,
  birthday,
}: Pick<PersonalFormState, "firstName" | "lastName" | "birthday">): PersonalFormErrors {
  return {
    firstName: firstName.trim() === "",
    lastName: lastName.trim() === "",
    birthday: getBirthdayError(birthday),
  };
}
