/*
 * Shows one invitation link and lets the user copy or share it. One list of actions feeds both
 * layouts: icons inside the address box on wide screens, and full buttons below it on narrow ones.
 * Pressing the box itself copies too. Until the parent passes a link, a skeleton takes its place.
 */
import { useShareAvailable, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { Text, View } from "react-native";
import {
  ActionButton,
  ActionButtons,
  BaseSkeleton,
  ButtonVariant,
  Divider,
  useIsDimensions,
  WalletAddressAction,
  WalletAddressContainer,
  WalletAddressValue,
  WalletAddressValueContainer,
} from "ui";
import { CopySvg, ShareSvg } from "ui/icons";
import { useCopyAndShare } from "../../../parts";
import type { Invitation } from "./invitations";

interface Props {
  invitation: Invitation;
  /** `undefined` until it has been loaded. */
  link?: string;
}

/** An invitation link with its heading, and buttons to copy and share it. */
export const AffiliateProgramAddress = observer(function AffiliateProgramAddress({
  invitation: { heading, message },
  link,
}: Props) {
  const { sharing } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const canShare = useShareAvailable();
  const text = strings[message];
  // Puts the invitation's message on the line above the address. The callback depends on the
  // translated text, so after a switch to another invitation or language it shares the matching
  // message.
  const shareWithText = useCallback(
    (address: string) => void sharing.shareMessage(`${text}\n${address}`),
    [sharing, text],
  );
  const { copy, share } = useCopyAndShare(shareWithText, link ?? "", "copied");
  // Compares with `undefined` because a link without the user's code is a finished result too.
  // While the link is missing, the box and the icons are disabled, and the narrow buttons are
  // marked as loading.
  const isLoading = link === undefined;
  // The title is also the React key in both layouts, so two actions must not have the same one. If
  // sharing isn't available, only the copy action is left.
  const actions = [
    { title: strings["receiveCryptoScreen.copy"], Icon: CopySvg, onPress: copy },
    ...(canShare ? [{ title: strings["receiveCryptoScreen.share"], Icon: ShareSvg, onPress: share }] : []),
  ];
  return (
    <View>
      <Heading>{strings[heading]}</Heading>
      {/* Not a button for screen readers, because the copy button does the same. */}
      <WalletAddressContainer
        affiliate
        accessible={false}
        accessibilityRole="none"
        disabled={isLoading}
        onPress={copy}
      >
        <WalletAddressValueContainer>
          {isLoading ? (
            <BaseSkeleton />
          ) : (
            <WalletAddressValue testID="affiliate_link" numberOfLines={1}>
              {link}
            </WalletAddressValue>
          )}
        </WalletAddressValueContainer>
        {isWide &&
          actions.map(({ title, Icon, onPress }) => (
            <Action key={title}>
              <Divider />
              <WalletAddressAction accessibilityLabel={title} disabled={isLoading} onPress={onPress}>
                <Icon color={palette.info} />
              </WalletAddressAction>
            </Action>
          ))}
      </WalletAddressContainer>
      {!isWide && (
        <ActionButtons style={{ marginTop: 15 }}>
          {actions.map((action) => (
            <ActionButton
              key={action.title}
              variant={ButtonVariant.PrimaryLight}
              isLoading={isLoading}
              {...action}
            />
          ))}
        </ActionButtons>
      )}
    </View>
  );
});

const Heading = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.textPrimary },
}));

const Action = variance(View)(() => ({ root: { flexDirection: "row", width: 51 } }));
