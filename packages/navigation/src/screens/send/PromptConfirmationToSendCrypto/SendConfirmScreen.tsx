import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { formatCurrencyShortDescription, SendAddressValidatorError, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  BaseSkeleton,
  CurrencyCircleLogo,
  FormError,
  MoneyText,
  PageButton,
  PageCard,
  PageEnd,
  useIsDimensions,
  WideBackButton,
} from "ui";
import { DetailsBox, DetailsRow, useDoublePressGuard } from "../../../parts";
import { useSendErrors } from "../form";
import { EditButton } from "./EditButton";
import type { SendConfirmation } from "./useSendConfirmation";

interface Props {
  confirmation: SendConfirmation;
  onBackPress: () => void;
}

/** All that the user has to agree to before he sends. */
export const SendConfirmScreen = observer(function SendConfirmScreen({ confirmation, onBackPress }: Props) {
  const strings = useStrings();
  const { state, feeChangeDisabled, onSubmit } = confirmation;
  const { addressToError, amount = "0", comment, cryptoCurrency, outputCurrency, total } = state;
  const errors = useSendErrors(state);
  const guard = useDoublePressGuard(state.total);
  const isWide = useIsDimensions("lg");
  const error =
    addressToError === SendAddressValidatorError.AddressInvalid
      ? strings["sendCrypto.validation.Networkandaddressmismatch"]
      : errors.first;
  const write = (value: string) => (
    <MoneyText>
      {formatCryptoValue(value, cryptoCurrency?.fractionDigits)} {outputCurrency?.currency}
    </MoneyText>
  );
  const isAddressWrong = addressToError !== undefined;
  const rows = [
    {
      label: strings["sendCrypto.confirm.to"],
      // Whole: who sends has to be able to compare it.
      value: state.addressTo,
      hasError: isAddressWrong,
      onEdit: confirmation.onAddressEdit,
    },
    ...(state.networkShown
      ? [
          {
            label: strings["sendCrypto.confirm.network"],
            value: formatCurrencyShortDescription(outputCurrency?.name, outputCurrency?.contract_type),
            hasError: isAddressWrong,
            onEdit: state.networkChangeEnabled ? confirmation.onNetworkEdit : undefined,
          },
        ]
      : []),
    {
      label: strings["sendCrypto.confirm.amount"],
      value: write(amount),
      isHighlighted: true,
      onEdit: confirmation.onAmountEdit,
    },
    {
      label: strings["sendCrypto.confirm.minerFee"],
      value: write(state.shownFee),
      onEdit: feeChangeDisabled ? undefined : confirmation.onMinerFeeEdit,
    },
    { label: strings["sendCrypto.confirm.walletFee"], value: write("0") },
    {
      label: strings["sendCrypto.confirm.total"],
      value: write(total),
      hasError: state.isMoreThanBalance,
    },
    {
      label: strings[state.isBlockchainComment ? "BlockchainComment" : "sendCrypto.confirm.comment"],
      value: comment,
      onEdit: confirmation.onCommentEdit,
    },
  ];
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
      <PageEnd>
        <FormError>{error}</FormError>
        <PageButton
          testID="send-submit-btn"
          title={strings["sendCrypto.confirm.submit"]}
          disabled={!state.isLoaded || error !== undefined}
          isLoading={state.isSubmitting}
          style={guard}
          onPress={onSubmit}
        />
      </PageEnd>
    </PageCard>
  );
});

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

const HeaderAmount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 20, lineHeight: 25, color: palette.textMain },
}));

const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -15 } });
