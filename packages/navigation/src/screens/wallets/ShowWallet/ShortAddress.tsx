/*
 * Renders the network and the shortened address of a wallet, or nothing while either is unknown.
 * The copy button only calls `onCopy`, so the caller must copy the full address, not the text
 * shown here.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { formatCurrencyShortDescription, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CopySvg } from "ui/icons";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";

interface Props {
  state: CurrencyBindingStateService;
  onCopy: () => void;
}

/**
 * Shows the shortened address of the wallet with a copy button. Also shows the network, because money that is sent on a
 * different network may be lost.
 */
export const ShortAddress = observer(function ShortAddress({
  state: { addressInfo, depositNetwork },
  onCopy,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Keeps the first 4 and the last 5 characters: "abcdefghijklmnop" becomes "abcd...lmnop". The
  // icon is 16 by 16, and `hitSlop` extends the area that reacts to 60 by 40, mostly to the right,
  // where the row has nothing else to press.
  return addressInfo && depositNetwork ? (
    <>
      <Line>{formatCurrencyShortDescription(depositNetwork.name, depositNetwork.contract_type)}</Line>
      <Row>
        <Line>{`${addressInfo.address.slice(0, 4)}...${addressInfo.address.slice(-5)}`}</Line>
        <TouchableOpacity
          accessibilityLabel={strings["receiveCryptoScreen.copy"]}
          hitSlop={{ top: 12, bottom: 12, left: 12, right: 32 }}
          onPress={onCopy}
        >
          <CopySvg width={16} height={16} color={palette.info} />
        </TouchableOpacity>
      </Row>
    </>
  ) : null;
});

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 6 } }));

const Line = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 17, color: palette.textAdditional2 },
}));
