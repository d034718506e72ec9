/*
 * Renders the wallet filters as a group of radio buttons, each followed by a separator. It holds
 * no state: the caller passes the selected option and gets the pressed one through
 * `onFilterOptionPress`.
 */
import { useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { View } from "react-native";
import { FullSeparator } from "ui";
import { ListWalletOptionsItem } from "./ListWalletOptionsItem";

interface Props {
  selectedFilterOption: WalletsFilterOption;
  onFilterOptionPress?: (option: WalletsFilterOption) => void;
}

/**
 * `as const` keeps the literal types, so that `label` can index the strings and `kind` fits the
 * filter type. "unset" has no entry here, so no button is checked for it.
 */
const OPTIONS = [
  { kind: "all", label: "coinFilter.All", testID: "all_coins_btn" },
  { kind: "positive_funds", label: "coinFilter.withFunds", testID: "with_funds_btn" },
] as const;

/** Lets the user choose which wallets the list shows. */
export const ListWalletOptions = observer(function ListWalletOptions({
  selectedFilterOption,
  onFilterOptionPress,
}: Props) {
  const strings = useStrings();
  return (
    <View accessibilityRole="radiogroup">
      {OPTIONS.map(({ kind, label, testID }) => (
        <Fragment key={kind}>
          <ListWalletOptionsItem
            kind={kind}
            label={strings[label]}
            testID={testID}
            isActive={kind === selectedFilterOption}
            onPress={() => onFilterOptionPress?.(kind)}
          />
          <FullSeparator />
        </Fragment>
      ))}
    </View>
  );
});
