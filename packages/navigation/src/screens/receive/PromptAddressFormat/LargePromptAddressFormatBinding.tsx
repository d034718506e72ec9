import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Button, CurrencySelectionViewContainer, WideListBox } from "ui";
import { ArrowLeftWide } from "ui/icons";
import type { WidePageProps } from "../../../helpers";
import { goBackOrToReceive } from "../goBackOrToReceive";
import { AddressTypeRows } from "./AddressTypeRows";
import { useAddressTypes } from "./useAddressTypes";

export const LargePromptAddressFormatBinding = observer(function LargePromptAddressFormatBinding(
  screen: WidePageProps<"PromptAddressFormat">,
) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { navigation } = screen;
  const { types = [], defaultType, isIdle, onSelect } = useAddressTypes(screen);
  useEffect(() => {
    if (isIdle) {
      goBackOrToReceive(navigation);
    }
  }, [isIdle, navigation]);
  return (
    <CurrencySelectionViewContainer>
      <Button
        title={strings["lgAddressTypeScreen.backButton"]}
        Icon={ArrowLeftWide}
        iconCustomColor={palette.uiAdditional1}
        style={styles.back}
        textStyle={styles.backText}
        onPress={() => goBackOrToReceive(navigation)}
      />
      <WideListBox style={styles.box}>
        <AddressTypeRows types={types} defaultType={defaultType} onSelect={onSelect} />
      </WideListBox>
    </CurrencySelectionViewContainer>
  );
});

const styles = StyleSheet.create({
  back: { alignSelf: "flex-start", marginBottom: 20, padding: 0 },
  backText: { fontSize: 18, lineHeight: 22 },
  box: { flexGrow: 0, flexBasis: "auto" },
});
