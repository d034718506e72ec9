/*
 * Draws the confirmation page for narrow and wide windows. The form state and the handlers arrive
 * in `confirmation`. `useDetailRows` turns them into a list of rows, and the page adds the header,
 * the error and the submit button around it. The page keeps no copy of the data, so a new fee or a
 * rejected address shows as soon as the observed form state changes.
 */
import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { SendAddressValidatorError, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  BaseSkeleton,
  CurrencyCircleLogo,
  FormError,
  MoneyText,
  PageButton,
  PageCard,
  PageFooter,
  useIsDimensions,
  WideBackButton,
} from "ui";
import { DetailsBox, DetailsRow } from "../../../parts";
import { useSendErrors } from "../form";
import { EditButton } from "./EditButton";
import type { SendConfirmation } from "./useSendConfirmation";

interface Props {
  confirmation: SendConfirmation;
  onBackPress: () => void;
}

/** Shows the details of a withdrawal, so that the user can check them before sending. */
export const SendConfirmScreen = observer(function SendConfirmScreen({ confirmation, onBackPress }: Props) {
  const strings = useStrings();
  const { state, isSubmitting, onSubmit } = confirmation;
  const { addressToError, amount = "0", cryptoCurrency } = state;
  // The hook reads observable state while this component renders, so the observer tracks those
  // reads too. Called from a component that isn't an observer, the rows would go stale.
  const rows = useDetailRows(confirmation);
  const errors = useSendErrors(state);
  const isWide = useIsDimensions("lg");
  // `createWithdrawal` sets `AddressInvalid` when the server rejects the address. That case gets
  // its own message, ahead of whatever `useSendErrors` reports. Any error chosen here also
  // disables the submit button until the state changes.
  const error =
    addressToError === SendAddressValidatorError.AddressInvalid
      ? strings["sendCrypto.validation.Networkandaddressmismatch"]
      : errors.first;
  // The skeleton is as high as the header that replaces it, 40 for the logo plus 2 × 20 of padding
  // = 80, so the rows below don't jump when the currency arrives.
  return (
    <PageCard>
      {isWide ? (
        <>
          <WideBackButton title={strings["historyOperationFilterScreen.title"]} onPress={onBackPress} />
          {cryptoCurrency ? (
            <Header>
              <CurrencyCircleLogo code={cryptoCurrency.code} size={40} />
              <HeaderAmount>
                {`${formatCryptoValue(amount, cryptoCurrency.fractionDigits)} ${cryptoCurrency.code}`}
              </HeaderAmount>
            </Header>
          ) : (
            <BaseSkeleton height={80} />
          )}
        </>
      ) : (
        <Description>{strings["sendCrypto.confirm.description"]}</Description>
      )}
      <DetailsBox style={!isWide && styles.edgeToEdge}>
        {rows.map(({ onEdit, ...row }, index) => (
          <DetailsRow key={row.label} {...row} isFirst={index === 0}>
            {onEdit && <EditButton label={row.label} onPress={onEdit} />}
          </DetailsRow>
        ))}
      </DetailsBox>
      <PageFooter>
        <FormError>{error}</FormError>
        <PageButton
          testID="send-submit-btn"
          title={strings["sendCrypto.confirm.submit"]}
          disabled={!state.isLoaded || error !== undefined}
          isLoading={isSubmitting || state.isFeeLoading}
          onPress={onSubmit}
        />
      </PageFooter>
    </PageCard>
  );
});

/** Returns the details and the costs of the withdrawal. Rows that the user can change have an `onEdit` handler. */
function useDetailRows({ state, feeChangeDisabled, ...edit }: SendConfirmation) {
  const strings = useStrings();
  const { amount = "0", cryptoCurrency, outputCurrency } = state;
  // The number of digits comes from `cryptoCurrency` and the code after the amount from
  // `outputCurrency`. Either can be undefined, hence the optional access.
  const formatAmount = (value: string) => (
    <MoneyText>
      {formatCryptoValue(value, cryptoCurrency?.fractionDigits)} {outputCurrency?.currency}
    </MoneyText>
  );
  // An address error marks both the address and the network, because the address may be correct
  // but belong to another network.
  const isAddressWrong = state.addressToError !== undefined;
  // After the user has changed the network, the fee is unknown until the server has estimated it again.
  const fee = state.isFeeLoading ? undefined : state.fee;
  // The labels serve as React keys, so no two rows may share one. A hidden network drops its whole
  // row, while an `onEdit` of `undefined` only removes the edit button. As long as the fee is
  // unknown, the miner fee and the total both get `false` instead of an amount, because a total
  // without the fee would be wrong.
  return [
    {
      label: strings["sendCrypto.confirm.to"],
      // Don't shorten the address, because the user has to be able to compare it.
      value: state.addressTo,
      hasError: isAddressWrong,
      onEdit: edit.onAddressEdit,
    },
    ...(state.networkShown
      ? [
          {
            label: strings["sendCrypto.confirm.network"],
            value: outputCurrency?.name,
            hasError: isAddressWrong,
            onEdit: state.networkChangeEnabled ? edit.onNetworkEdit : undefined,
          },
        ]
      : []),
    {
      label: strings["sendCrypto.confirm.amount"],
      value: formatAmount(amount),
      isHighlighted: true,
      onEdit: edit.onAmountEdit,
    },
    {
      label: strings["sendCrypto.confirm.minerFee"],
      value: fee !== undefined && formatAmount(fee),
      onEdit: feeChangeDisabled ? undefined : edit.onMinerFeeEdit,
    },
    { label: strings["sendCrypto.confirm.walletFee"], value: formatAmount("0") },
    {
      label: strings["sendCrypto.confirm.total"],
      value: fee !== undefined && formatAmount(state.total),
      hasError: state.isMoreThanBalance,
    },
    {
      label: strings[state.isBlockchainComment ? "BlockchainComment" : "sendCrypto.confirm.comment"],
      value: state.comment,
      onEdit: edit.onCommentEdit,
    },
  ];
}

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 15, lineHeight: 20, color: palette.textAdditional2 },
}));

const Header = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    padding: 20,
    borderRadius: 8,
    backgroundColor: palette.uiPrimary,
  },
}));

/**
 * `flexShrink` lets a long amount wrap beside the logo instead of running out of the header.
 */
const HeaderAmount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 20, lineHeight: 25, color: palette.textMain },
}));

/**
 * Widens the box by 15 on each side beyond the content around it. Only the narrow layout uses
 * this.
 */
const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -15 } });
