/*
 * Puts the user's search text into the translated title of a `NothingFound` view.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { NothingFound } from "ui";

/** Shown if the search finds no wallets. */
export const LimitsSettingsEmptySearch = observer(function LimitsSettingsEmptySearch({
  searchValue,
}: {
  searchValue: string;
}) {
  const strings = useStrings();
  // The replacement is a function because in a plain string, patterns such as `$&` in the search
  // text would have a special meaning.
  return (
    <NothingFound
      title={strings["limitsSettingsScreen.emptySearch.title"].replace("{searchValue}", () => searchValue)}
      text={strings["limitsSettingsScreen.emptySearch.text"]}
    />
  );
});
