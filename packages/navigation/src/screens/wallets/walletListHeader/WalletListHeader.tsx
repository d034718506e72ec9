import { variance } from "common/views";
import { useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, TutorialView } from "ui";
import { PlusSvg } from "ui/icons";
import { WalletFilterPopup } from "./WalletFilterPopup";
import { WalletListTitle } from "./WalletListTitle";

interface Props {
  /** Returns `undefined` until the wallets have been loaded. */
  getWalletCount: () => number | undefined;
  selectedFilterOption: WalletsFilterOption;
  /** Opens or closes the list of filters. Leave this out while there is nothing to filter. */
  onFilterPress?: () => void;
  /** For the wide layout, where the list of filters opens below the title. */
  isFilterOpened?: boolean;
  handleFilterOptionPress?: (option: WalletsFilterOption) => void;
  onAddCurrencyPress: () => void;
  onBuyCrypto: () => void;
}

/** The header of the wallet list, with the current filter and the number of wallets. */
export const WalletListHeader = observer(function WalletListHeader({
  getWalletCount,
  selectedFilterOption,
  onFilterPress,
  isFilterOpened = false,
  handleFilterOptionPress,
  onAddCurrencyPress,
  onBuyCrypto,
}: Props) {
  const strings = useStrings();
  const bar = useRef<View>(null);
  return (
    <Bar ref={bar}>
      <WalletListTitle
        getWalletCount={getWalletCount}
        selectedFilterOption={selectedFilterOption}
        onPress={onFilterPress}
      />
      <Button
        testID="create_wallet_btn"
        accessibilityLabel={strings["noCrypto.Create.Title"]}
        Icon={PlusSvg}
        variant={ButtonVariant.PrimaryLight}
        color={ButtonColor.Secondary}
        onPress={onAddCurrencyPress}
      />
      <TutorialView name="buy-tutorial-step-1" testID="buy-tutorial-step-1-btn" onPress={onBuyCrypto}>
        <BuyButton
          testID="buy_currency_btn"
          title={strings.buyButton}
          variant={ButtonVariant.Primary}
          onPress={onBuyCrypto}
        />
      </TutorialView>
      {onFilterPress && (
        <WalletFilterPopup
          anchor={bar}
          isOpened={isFilterOpened}
          selectedFilterOption={selectedFilterOption}
          onFilterOptionPress={handleFilterOptionPress}
          onClose={onFilterPress}
        />
      )}
    </Bar>
  );
});

const Bar = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 70,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
    backgroundColor: palette.background,
  },
}));

const BuyButton = variance(Button)(() => ({ root: { minWidth: 80 } }));
