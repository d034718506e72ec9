import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CopySvg } from "ui/icons";

/** The ends of the wallet's address, and the way to copy it. */
export const ShortAddress = observer(function ShortAddress({
  address,
  onCopy,
}: {
  address?: string;
  onCopy: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return address === undefined ? null : (
    <Row>
      <Address>{`${address.slice(0, 4)}...${address.slice(-5)}`}</Address>
      <TouchableOpacity
        accessibilityLabel={strings["receiveCryptoScreen.copy"]}
        hitSlop={{ top: 12, bottom: 12, left: 12, right: 32 }}
        onPress={onCopy}
      >
        <CopySvg width={16} height={16} color={palette.info} />
      </TouchableOpacity>
    </Row>
  );
});

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 6 } }));

const Address = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 17, color: palette.textAdditional2 },
}));
