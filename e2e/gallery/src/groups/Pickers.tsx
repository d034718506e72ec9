/*
 * Lets a currency be searched for and chosen from a list, and shows the same rows in sections and
 * as a loading skeleton. The search text filters the rows on each render, and the result decides
 * between the normal list and the one for an empty result. Presses in both lists end up in one
 * state, which the first sample's title displays.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import {
  CurrencySectionSelectionList,
  CurrencySelectionHeader,
  CurrencySelectionList,
  CurrencySelectionViewContainer,
  CurrencySkeletonList,
  FilteredToEmptyCurrencySelectionList,
  filterCurrencySelectionItems,
} from "ui";
import { Sample } from "../Sample";
import { Screen } from "../Screen";
import { rows } from "./Currencies";

/** The views for choosing a currency from a list. */
export const Pickers = observer(function Pickers() {
  // Holds only the latest press: a currency's ID, or "back" for the header's button. Going back
  // leaves the search text as it is.
  const [pressed, setPressed] = useState("nothing");
  const [search, setSearch] = useState("");
  // Derived while rendering instead of being stored, so it can't get out of step with the search
  // text. When nothing matches, the fallback list receives all rows, not the empty result.
  const shown = filterCurrencySelectionItems(rows, search);
  // Needs nothing but the ID, so the same handler fits the plain, the fallback and the sectioned
  // list.
  const choose = ({ id }: { id: string }) => setPressed(id);
  // The sections split the rows without overlap: the first row, then the rest. The third section
  // has no rows and covers the empty case.
  return (
    <>
      <Sample title={`CurrencySelectionList, pressed: ${pressed}`}>
        <Screen>
          <CurrencySelectionViewContainer>
            <CurrencySelectionHeader
              search={search}
              onSearchChange={setSearch}
              onBackPress={() => setPressed("back")}
            />
            {shown.length > 0 ? (
              <CurrencySelectionList currencies={shown} onCurrencyPress={choose} />
            ) : (
              <FilteredToEmptyCurrencySelectionList allCurrencies={rows} onCurrencyPress={choose} />
            )}
          </CurrencySelectionViewContainer>
        </Screen>
      </Sample>
      <Sample title="CurrencySectionSelectionList">
        <Screen height={400}>
          <CurrencySectionSelectionList
            sections={[
              { id: 1, title: "Your coins", data: rows.slice(0, 1) },
              { id: 2, title: "Other coins", data: rows.slice(1) },
              { id: 3, title: "Without a heading", data: [] },
            ]}
            onCurrencyPress={choose}
          />
        </Screen>
      </Sample>
      <Sample title="CurrencySkeletonList">
        <Screen height={300}>
          <CurrencySkeletonList itemCount={4} />
        </Screen>
      </Sample>
    </>
  );
});
