/*
 * Renders the label of an address, which leads to the list of addresses, and below it the address
 * with its actions. The address is split once into two bold ends and a plain middle, and both
 * layouts render these same parts. The wide layout puts them on one shortened line with icon
 * buttons beside it, while the narrow one shows the full address and hands the callbacks to
 * `ShareButtons`.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import {
  Divider,
  useIsDimensions,
  WalletAddressAction,
  WalletAddressActions,
  WalletAddressLabel,
  WalletAddressLabelPress,
  WalletAddressValue,
  WalletAddressValueContainer,
} from "ui";
import { ArrowDownWideSvg, CopySvg, ShareSvg } from "ui/icons";
import { splitAddressForEmphasis } from "../../../parts";
import { FullWalletAddress } from "../FullWalletAddress";
import { ShareButtons } from "../ShareButtons";
import { middleEllipsisStyle } from "./middleEllipsisStyle";

interface Props {
  label: string;
  info?: string;
  addressType?: string;
  goToAddresses: () => void;
  // Leave out an action to hide its button.
  onCopy?: () => void;
  /**
   * Leaving this out also halves the width that the wide layout reserves for the buttons, from 102
   * to 51.
   */
  onShare?: () => void;
}

/** Shows an address, with buttons to copy and share it. */
export const WalletInfo = observer(function WalletInfo({
  label,
  info = "",
  addressType,
  goToAddresses,
  onCopy,
  onShare,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  // The three parts joined give the whole address again. For a 42-character address, the ends are
  // five characters each, and the 32 characters between them form the middle.
  const [start, middle, end] = splitAddressForEmphasis(info);
  // Only the wide layout wraps the middle in a `Text` of its own, because only there does the
  // address have to fit on one line. On the web, `middleEllipsisStyle` lets that box shrink and
  // cut its text, so both bold ends stay visible.
  const address = (
    <>
      <Emphasized>{start}</Emphasized>
      {isWide ? <Text style={middleEllipsisStyle}>{middle}</Text> : middle}
      <Emphasized>{end}</Emphasized>
    </>
  );
  return (
    <View>
      <WalletAddressLabelPress accessibilityRole="button" onPress={goToAddresses}>
        <WalletAddressLabel>
          {label}
          {addressType ? ` (${addressType})` : ""}
        </WalletAddressLabel>
        <ArrowDownWideSvg width={12} height={12} color={palette.uiMain} />
      </WalletAddressLabelPress>
      {isWide ? (
        <Box isWide>
          <WalletAddressValueContainer>
            {/* Not `selectable`, because Android would then cut off the end of the address without an ellipsis. */}
            <WalletAddressValue testID="wallet_address" numberOfLines={1} ellipsizeMode="middle">
              {address}
            </WalletAddressValue>
          </WalletAddressValueContainer>
          <Actions isNarrow={!onShare}>
            {onCopy && (
              <>
                <Divider />
                <WalletAddressAction
                  accessibilityLabel={strings["receiveCryptoScreen.copy"]}
                  onPress={onCopy}
                >
                  <CopySvg color={palette.info} />
                </WalletAddressAction>
              </>
            )}
            {onShare && (
              <>
                <Divider />
                <WalletAddressAction
                  accessibilityLabel={strings["receiveCryptoScreen.share"]}
                  onPress={onShare}
                >
                  <ShareSvg color={palette.info} />
                </WalletAddressAction>
              </>
            )}
          </Actions>
        </Box>
      ) : (
        <>
          <Box>
            <FullWalletAddress testID="wallet_address" selectable>
              {address}
            </FullWalletAddress>
          </Box>
          <ShareButtons onShare={onShare} onCopy={onCopy} style={{ marginTop: 15 }} />
        </>
      )}
    </View>
  );
});

const Emphasized = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), color: palette.textPrimary },
}));

/**
 * A fixed width, so that the address gets the rest of the row. The full width is meant for two
 * buttons of 51 each.
 */
const Actions = variance(WalletAddressActions)(() => ({
  root: { width: 102 },
  isNarrow: { width: 51 },
}));

/**
 * In the wide layout, the padding is dropped so that the dividers and buttons can reach the
 * border.
 */
const Box = variance(View)(({ palette }) => ({
  root: {
    marginTop: 10,
    padding: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 6,
    backgroundColor: palette.uiPrimary,
  },
  isWide: { flexDirection: "row", marginTop: 0, padding: 0 },
}));
