/*
 * Shows an address in a framed box, with the network above it and an optional copy button beside
 * it. The address is split into three parts for display only, while the copy button passes on the
 * untouched `address`.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CopySvg } from "ui/icons";
import { splitAddressForEmphasis } from "../splitAddressForEmphasis";

interface Props {
  address: string;
  /**
   * Left out of the box if it is undefined or empty.
   */
  network?: string;
  /**
   * Does the actual copying, since this component only reports the press. Without it, the button
   * isn't rendered.
   */
  onCopy?: (address: string) => void;
}

/** The wallet address that the money was sent to. Its first and last characters are emphasized. */
export const RecipientAddress = observer(function RecipientAddress({ address, network, onCopy }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const [start, middle, end] = splitAddressForEmphasis(address);
  return (
    <Box>
      <Texts>
        {network && <Network>{network}</Network>}
        <Address>
          <End>{start}</End>
          {middle}
          <End>{end}</End>
        </Address>
      </Texts>
      {onCopy && (
        <TouchableOpacity
          accessibilityLabel={strings["receiveCryptoScreen.copy"]}
          hitSlop={10}
          onPress={() => onCopy(address)}
        >
          <CopySvg width={14} height={14} color={palette.info} />
        </TouchableOpacity>
      )}
    </Box>
  );
});

const Box = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    maxWidth: "100%",
    padding: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 15,
    backgroundColor: palette.uiPrimary,
  },
}));

/**
 * Shrinking below the natural width of the text lets a long address wrap, so that the copy button
 * keeps its place inside the box.
 */
const Texts = variance(View)(() => ({ root: { flexShrink: 1, minWidth: 0, gap: 3 } }));

const Network = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 17, color: palette.textAdditional2 },
}));

const Address = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 15,
    lineHeight: 20,
    color: palette.textPrimary,
  },
}));

/**
 * Sets nothing but the weight. As a text nested in `Address`, it inherits the size, line height
 * and colour from there.
 */
const End = variance(Text)(({ fontByWeight }) => ({ root: fontByWeight("700") }));
