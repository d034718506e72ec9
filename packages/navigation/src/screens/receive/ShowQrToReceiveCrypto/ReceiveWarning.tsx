import { TouchableOpacity, useTheme, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { HelpSvg } from "ui/icons";
import { WarningSvg } from "ui/images";

interface Props {
  /** Whether the address is on Bitcoin's own network, which needs no warning. */
  isBitcoinDefaultNetwork: boolean;
  network: string;
}

/**
 * Tells the user which network a sender has to choose, because money that is sent on another network doesn't arrive.
 * For addresses on Bitcoin's own network, it only explains how to top up the wallet.
 */
export const ReceiveWarning = observer(function ReceiveWarning({ isBitcoinDefaultNetwork, network }: Props) {
  const { location, translation } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const color = isBitcoinDefaultNetwork ? palette.success : palette.primary;
  return (
    <Frame style={{ borderColor: color }}>
      <WarningSvg width={22} height={22} color={color} />
      <Message>
        {isBitcoinDefaultNetwork
          ? strings["receiveCryptoScreen.warning.bitcoin.text"]
          : translation.templates["receiveCryptoScreen.warning.text"]({ network })}
      </Message>
      {!isBitcoinDefaultNetwork && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={strings["userSettings.help"]}
          hitSlop={10}
          onPress={() => void location.open(urlLinks.receiveNetworkFaq)}
        >
          <HelpSvg width={17} height={17} color={palette.primary} />
        </TouchableOpacity>
      )}
    </Frame>
  );
});

const Frame = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 12, padding: 12, borderWidth: 1, borderRadius: 8 },
}));

const Message = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flex: 1, fontSize: 14, lineHeight: 20, color: palette.textPrimary },
}));
