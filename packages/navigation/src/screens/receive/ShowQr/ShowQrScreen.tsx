/*
 * Presents one address in a sheet or dialog, as a QR code, as text and through buttons. The outer
 * component handles the frame and closing, and `Code` lays out the content. The QR code may hold a
 * payment link from `getQrText`, while the visible text and the copy and share actions use the
 * plain address.
 */
import { useShareAvailable, variance } from "common/views";
import { formatCurrencyShortDescription, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import {
  EXTRA_BOTTOM_OFFSET,
  Qr,
  SafeAreaInset,
  SafeAreaScrollView,
  SheetOrDialog,
  useIsDimensions,
} from "ui";
import { useCopyAndShare } from "../../../parts";
import { FullWalletAddress } from "../FullWalletAddress";
import { ShareButtons } from "../ShareButtons";
import { getQrText } from "./getQrText";

interface Props {
  address: string;
  network: string;
  currency: string;
  networkName: string;
  contractType?: string;
  /**
   * Lets `getQrText` use a payment link. For USDT it is ignored, and the network's name decides
   * instead.
   */
  isDefaultNetwork: boolean;
  onClose: () => void;
}

const DIALOG_WIDTH = 620;

/** Shows an address as a QR code. */
export const ShowQrScreen = observer(function ShowQrScreen({ onClose, ...address }: Props) {
  // `onClose` has been split off from the props, so `address` here is an object with all the
  // remaining fields, not just the address string.
  const strings = useStrings();
  return (
    <SheetOrDialog
      title={strings["showQr.screenTitle"]}
      width={DIALOG_WIDTH}
      hasLightBackdrop
      onClose={onClose}
    >
      <Code {...address} />
    </SheetOrDialog>
  );
});

const Code = observer(function Code({
  address,
  network,
  currency,
  networkName,
  contractType,
  isDefaultNetwork,
}: Omit<Props, "onClose">) {
  const { sharing } = useRoot();
  const canShare = useShareAvailable();
  const isWide = useIsDimensions("lg");
  const { copy, share } = useCopyAndShare(sharing.shareMessage, address);
  // Without sharing support, `share` is passed as `undefined`, which hides that button and leaves
  // only copying. The white square measures 220, of which padding and border take 2 × 16 + 2 × 1,
  // leaving 186 for the code.
  return (
    <SafeAreaScrollView
      insets={isWide ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      contentContainerStyle={{ alignItems: "center", gap: isWide ? 30 : 15, padding: 15 }}
    >
      <Paper>
        <Qr text={getQrText(address, currency, network, isDefaultNetwork)} />
      </Paper>
      <Network>{formatCurrencyShortDescription(networkName, contractType)}</Network>
      <FullWalletAddress selectable>{address}</FullWalletAddress>
      <ShareButtons onShare={canShare ? share : undefined} onCopy={copy} style={{ width: "100%" }} />
    </SafeAreaScrollView>
  );
});

// The area around the QR code. It is white even in the dark theme, and leaves a margin, because scanners need one.
const Paper = variance(View)(({ palette }) => ({
  root: {
    width: 220,
    height: 220,
    padding: 16,
    borderWidth: 1,
    borderColor: palette.info,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
}));

const Network = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textPrimary },
}));
