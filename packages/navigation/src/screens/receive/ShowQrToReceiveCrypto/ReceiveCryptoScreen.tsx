/*
 * Lays out the receive screen for both widths and switches between the address tab and the buy
 * tab. The props come ready-made from `useReceiveCryptoScreenProps` and are passed on whole to the
 * active tab. The tabs, the network row and the next button are built once as elements, then
 * placed in a card on wide screens or in a scrolling-independent `ContentLayout` on narrow ones.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Keyboard, View, type ViewStyle } from "react-native";
import {
  ButtonVariant,
  ContentLayout,
  PageButton,
  PageCard,
  PageFooter,
  PageTitle,
  useIsDimensions,
} from "ui";
import { ReceiveSvg } from "ui/images";
import { WalletSummary } from "../../../parts";
import { AddressTabView } from "./AddressTabView";
import { BuyTabView } from "./BuyTabView";
import { ReceiveAddressType } from "./ReceiveAddressType";
import { ReceiveScreenTabKey, ReceiveTabs } from "./ReceiveTabs";
import type { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

/**
 * Derived from the hook, so a prop added there is accepted here without another declaration.
 */
type Props = ReturnType<typeof useReceiveCryptoScreenProps>;

/**
 * Shows an address with its network. The user can share the address, or buy coins by card and have them sent there.
 */
export const ReceiveCryptoScreen = observer(function ReceiveCryptoScreen({
  activeTab,
  onTabChange,
  ...props
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const { state, buyState } = props;
  const isBuying = activeTab === ReceiveScreenTabKey.Buy;
  // Without an active deposit option for the currency there is no tab bar, so the user can't
  // switch to buying from here.
  const tabs = buyState.isDepositAllowed && (
    <ReceiveTabs activeTab={activeTab} onTabPress={onTabChange} isWide={isWide} />
  );
  // Exists only on the buy tab. On the address tab this is `false`, and the footer stays empty.
  const nextButton = isBuying && (
    <PageButton
      variant={ButtonVariant.Primary}
      title={strings.nextButton}
      disabled={buyState.disabled}
      isLoading={buyState.isLoading}
      onPress={() => {
        if (!isWide) {
          Keyboard.dismiss();
        }
        // Not awaited: `isLoading` shows the progress, and `onSubmit` reports errors from the
        // server itself.
        void buyState.onSubmit();
      }}
    />
  );
  // Without a handler the row can't be pressed, which is what happens when the currency has no
  // other network to choose.
  const network = (
    <ReceiveAddressType
      addressName={state.networkEntry?.name}
      contractType={state.networkEntry?.contract_type}
      addressNameShown={state.networkShown}
      onAddressTypePress={state.networkChangeEnabled ? props.onAddressTypePress : undefined}
    />
  );
  // On a narrow buy tab the network goes to `BuyTabView`, below the amount. `Columns` then leaves
  // it out, or it would appear twice.
  const isNetworkBelow = isBuying && !isWide;
  // Applies to buying only. The address tab shows the summary even for accounts with a hidden
  // balance.
  const isSummaryHidden = isBuying && buyState.isBalanceHidden;
  const content = (
    <>
      <Columns>
        {!isSummaryHidden && (
          <WalletSummary
            wallet={state.wallet}
            walletName={strings["currencyScreen.walletTitle"]}
            onCurrencyPress={props.onCurrencyPress}
          />
        )}
        {!isNetworkBelow && !isSummaryHidden && network}
      </Columns>
      {isBuying ? (
        <BuyTabView {...props} network={isNetworkBelow && network} />
      ) : (
        <AddressTabView {...props} />
      )}
    </>
  );
  return isWide ? (
    <PageCard>
      <PageTitle Icon={ReceiveSvg} title={strings["screenTitle.receive"]}>
        {tabs}
      </PageTitle>
      {content}
      <PageFooter>{nextButton}</PageFooter>
    </PageCard>
  ) : (
    <ContentLayout buttonContent={nextButton}>
      {tabs}
      {content}
    </ContentLayout>
  );
});

/**
 * Below `LG_BREAKPOINT` this adds no styles, so the children simply stack.
 */
const Columns = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", flexWrap: "wrap", gap: 15 } }),
}));
