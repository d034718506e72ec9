/*
 * Draws a row with a label, an optional tooltip and the name of the network. The name doubles as a
 * button when the parent passes `onAddressTypePress`; otherwise it is plain, disabled text without
 * an arrow.
 */
import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { formatCurrencyShortDescription, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { Tooltip } from "ui";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  /**
   * Joined with `contractType` into one short text by `formatCurrencyShortDescription`.
   */
  addressName?: string;
  contractType?: string;
  /** Whether to offer an explanation of what a network is. */
  addressNameShown: boolean;
  /** Opens the list of networks. Leave it out if there is only one. */
  onAddressTypePress?: () => void;
}

/** Shows which network an address is on. */
export const ReceiveAddressType = observer(function ReceiveAddressType({
  addressName,
  contractType,
  addressNameShown,
  onAddressTypePress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // `addressNameShown` affects only the tooltip. The name of the network is drawn either way.
  return (
    <Row>
      <Label>{strings["receiveCryptoScreen.blockchain"]}</Label>
      {addressNameShown && (
        <Tooltip
          title={strings["receiveCryptoScreen.blockchain"]}
          text={strings["receiveCryptoScreen.address.tooltip.network"]}
          closeText={strings["receiveCryptoScreen.address.tooltip.close"]}
        />
      )}
      <Choice disabled={!onAddressTypePress} onPress={onAddressTypePress}>
        <Value testID="address_network">{formatCurrencyShortDescription(addressName, contractType)}</Value>
        {onAddressTypePress && <ArrowDownWideSvg width={12} height={12} color={palette.uiMain} />}
      </Choice>
    </Row>
  );
});

/**
 * On narrow screens this is a list row with just a line below it. From `LG_BREAKPOINT` up it
 * becomes a bordered box that shares a line with the wallet summary, and `minWidth` makes it wrap
 * to the next line when less than 250 is left.
 */
const Row = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: palette.uiSecondary,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { flex: 1, minWidth: 250, minHeight: 72, borderWidth: 1, borderRadius: 8 },
    }),
  },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textPrimary },
}));

/**
 * The automatic margin pushes the choice to the right edge. `flexShrink`, here and in `Value`,
 * lets a long name give way instead of running out of the row.
 */
const Choice = variance(TouchableOpacity)(() => ({
  root: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 7,
    marginLeft: "auto",
    paddingVertical: 10,
  },
}));

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 16, color: palette.textSecondary },
}));
