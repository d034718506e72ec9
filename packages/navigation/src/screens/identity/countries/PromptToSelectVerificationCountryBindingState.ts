import type { CountryRecord, Root } from "core";
import { actionBound, computed, makeObservable, observableRef } from "mobx";

/**
 * The countries that match the search, in the user's language. The search finds parts of names and complete country
 * codes.
 */
export class PromptToSelectVerificationCountryBindingState {
  searchQuery = "";

  constructor(private readonly root: Pick<Root, "localization">) {
    makeObservable(this, { searchQuery: observableRef, countries: computed, search: actionBound });
  }

  get countries(): readonly CountryRecord[] {
    const query = simplify(this.searchQuery.trim());
    return this.root.localization
      .getCountryNamesData()
      .filter(
        ({ name, alpha2, alpha3 }) =>
          simplify(name).includes(query) || [alpha2, alpha3].map(simplify).includes(query),
      );
  }

  search(text: string): void {
    this.searchQuery = text;
  }
}

/** Removes accents and converts the text to lower case. */
function simplify(text: string): string {
  return text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase();
}
