import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonVariant, Input } from "ui";
import { CardButtonTag, InfoTextTag } from "ui/cards";
import { SelectCountry } from "./SelectCountry";
import type { useAddressForm } from "./useAddressForm";

const CITY_NAME_LENGTH = 100;
const STREET_NAME_LENGTH = 200;
const ADDRESS_INDEX_LENGTH = 30;

interface Props extends ReturnType<typeof useAddressForm> {
  onCountryPress: () => void;
  countryTestID: string;
  submitText: TextKey;
  submitTestID: string;
}

/** Asks for the address. None of it is needed. */
export const AddressForm = observer(function AddressForm({
  formState,
  isSaving,
  handleSubmit,
  onCountryPress,
  countryTestID,
  submitText,
  submitTestID,
}: Props) {
  const strings = useStrings();
  return (
    <>
      <InfoTextTag withBottom>{strings["profileSettingsScreen.addressForm.description"]}</InfoTextTag>
      <Fields>
        <SelectCountry testID={countryTestID} value={formState.country} onPress={onCountryPress} />
        <Input
          testID="verif_address_city"
          placeholder={strings["profileSettingsScreen.verification.address.city"]}
          maxLength={CITY_NAME_LENGTH}
          value={formState.city}
          onChangeText={formState.setCity}
        />
        <Input
          testID="verif_address_street"
          placeholder={strings["profileSettingsScreen.verification.address.street"]}
          autoComplete="street-address"
          maxLength={STREET_NAME_LENGTH}
          value={formState.street}
          onChangeText={formState.setStreet}
        />
        <Input
          testID="verif_address_zip"
          placeholder={strings["profileSettingsScreen.verification.address.index"]}
          autoComplete="postal-code"
          maxLength={ADDRESS_INDEX_LENGTH}
          value={formState.index}
          onChangeText={formState.setIndex}
        />
      </Fields>
      <CardButtonTag
        variant={ButtonVariant.Primary}
        title={strings[submitText]}
        testID={submitTestID}
        isLoading={isSaving}
        style={{ marginTop: "auto" }}
        onPress={handleSubmit}
      />
    </>
  );
});

const Fields = variance(View)(() => ({ root: { gap: 10, paddingBottom: 25 } }));
