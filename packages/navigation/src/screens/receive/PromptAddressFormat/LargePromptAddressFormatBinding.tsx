/*
 * Shows the address types in a framed list below a back button, for the wide layout.
 * `useAddressTypes` finds the types for the route and handles the selection.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { CurrencySelectionViewContainer, WideBackButton, WideListFrame } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { OptionListSkeleton } from "../../../parts";
import { AddressTypeRows } from "./AddressTypeRows";
import { useAddressTypes } from "./useAddressTypes";

export const LargePromptAddressFormatBinding = observer(function LargePromptAddressFormatBinding({
  route,
}: ScreenProps<"PromptAddressFormat">) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // `types` is taken out because it can be `undefined`, while the rows need an array. That is so
  // during loading and also when there is no choice, in which case the hook leaves the screen.
  const { types, ...rows } = useAddressTypes(route.params);
  return (
    <CurrencySelectionViewContainer>
      <WideBackButton
        title={strings["lgAddressTypeScreen.backButton"]}
        style={styles.back}
        onPress={appNavigation.back}
      />
      <WideListFrame style={styles.box}>
        {types ? <AddressTypeRows types={types} {...rows} /> : <OptionListSkeleton />}
      </WideListFrame>
    </CurrencySelectionViewContainer>
  );
});

const styles = StyleSheet.create({
  back: { marginBottom: 20 },
  box: { flexGrow: 0 },
});
