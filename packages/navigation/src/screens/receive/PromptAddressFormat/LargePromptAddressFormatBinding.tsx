import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { CurrencySelectionViewContainer, WideBackButton, WideListBox } from "ui";
import { ChoiceSkeleton } from "../../../parts";
import { goBackOrTo, type WidePageProps } from "../../../way";
import { AddressTypeRows } from "./AddressTypeRows";
import { useAddressTypes } from "./useAddressTypes";

export const LargePromptAddressFormatBinding = observer(function LargePromptAddressFormatBinding(
  screen: WidePageProps<"PromptAddressFormat">,
) {
  const strings = useStrings();
  const { navigation } = screen;
  const { types, defaultType, isIdle, onSelect } = useAddressTypes(screen);
  useEffect(() => {
    if (isIdle) {
      goBackOrTo("PromptCryptoToReceive", navigation);
    }
  }, [isIdle, navigation]);
  return (
    <CurrencySelectionViewContainer>
      <WideBackButton
        title={strings["lgAddressTypeScreen.backButton"]}
        style={styles.back}
        onPress={() => goBackOrTo("PromptCryptoToReceive", navigation)}
      />
      <WideListBox style={styles.box}>
        {types ? (
          <AddressTypeRows types={types} defaultType={defaultType} onSelect={onSelect} />
        ) : (
          <ChoiceSkeleton />
        )}
      </WideListBox>
    </CurrencySelectionViewContainer>
  );
});

const styles = StyleSheet.create({
  back: { marginBottom: 20 },
  box: { flexGrow: 0, flexBasis: "auto" },
});
