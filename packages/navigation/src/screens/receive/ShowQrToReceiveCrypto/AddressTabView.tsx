/*
 * Draws the tab with the user's own address: a warning when one is due, the address with its copy
 * and share actions, a comment field, and two buttons that lead to the QR code and to the link
 * form. Data comes from the shared `ReceiveCryptoBindingState`, and navigation comes in as
 * callbacks. Edits to the comment go back into that state, which also saves them. Until the state
 * has both an address and a network, two skeleton blocks take the place of the content.
 */
import { LG_BREAKPOINT } from "common";
import { useShareAvailable, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { ActionButton, BaseSkeleton, ButtonVariant } from "ui";
import { LinkSvg, QrSvg } from "ui/icons";
import { useCopyAndShare } from "../../../parts";
import { CommentForm } from "./CommentForm";
import type { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";
import { ReceiveTabBody } from "./ReceiveTabBody";
import { ReceiveWarning } from "./ReceiveWarning";
import { WalletInfo } from "./WalletInfo";

interface Props {
  state: ReceiveCryptoBindingState;
  shareMessage: (message: string) => void;
  goToAddresses: () => void;
  showQr: () => void;
  goToGenerateLink: () => void;
}

/** Shows the address, or a placeholder until the app has checked that the address belongs to the user. */
export const AddressTabView = observer(function AddressTabView({
  state,
  shareMessage,
  goToAddresses,
  showQr,
  goToGenerateLink,
}: Props) {
  const strings = useStrings();
  // Where sharing isn't available, `WalletInfo` gets no `onShare` and the user can only copy.
  const canShare = useShareAvailable();
  const { addressInfo, networkEntry } = state;
  // This hook has to run before the early return below, because React needs the same hooks in each
  // render. The address may still be missing here, hence the empty fallback.
  const { copy, share } = useCopyAndShare(shareMessage, addressInfo?.address ?? "");
  if (!addressInfo || !networkEntry) {
    return (
      <ReceiveTabBody>
        <BaseSkeleton height={60} />
        <BaseSkeleton height={120} />
      </ReceiveTabBody>
    );
  }
  return (
    <ReceiveTabBody>
      {state.isWarningDue && (
        <ReceiveWarning isBitcoinDefaultNetwork={state.isBitcoinDefaultNetwork} network={networkEntry.name} />
      )}
      <WalletInfo
        label={strings["receiveCryptoScreen.walletAddressLabel"]}
        info={addressInfo.address}
        addressType={addressInfo.type}
        goToAddresses={goToAddresses}
        onCopy={copy}
        onShare={canShare ? share : undefined}
      />
      <CommentForm
        comment={state.description}
        onChangeComment={state.setDescription}
        onSavePress={state.updateDescription}
      />
      <Buttons>
        <ActionButton
          testID="showQr_button"
          variant={ButtonVariant.PrimaryLight}
          Icon={QrSvg}
          title={strings["receiveCryptoScreen.showQr"]}
          onPress={showQr}
        />
        <ActionButton
          testID="paymelink_button"
          variant={ButtonVariant.Primary}
          Icon={LinkSvg}
          title={strings["generatePayMeLink.screenTitle"]}
          onPress={goToGenerateLink}
        />
      </Buttons>
    </ReceiveTabBody>
  );
});

/**
 * The buttons stand one below the other, and side by side from `LG_BREAKPOINT` up.
 */
const Buttons = variance(View)(({ mediaQuery }) => ({
  root: { gap: 15, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row" } }) },
}));
