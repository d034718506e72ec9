/*
 * Draws a dialog over the screen with a logo, an explanation, the error code and a button that
 * leads to support. It keeps no state: it is visible for as long as the parent renders it, and
 * closing it calls `onCancel`, with which the parent must remove it.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant, Overlay, SheetOrDialog, useGoToSupport } from "ui";
import { CopySvg, ErrorLabelSvg } from "ui/icons";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg, WarningSvg } from "ui/images";
import { useCopyToClipboard } from "../../../parts";
import { Message, MessageText, MessageTitle } from "./purchaseMessageViews";

interface Props {
  /**
   * Taken from the server's answer by `BuyLinkBindingState`, which passes on only codes listed in
   * `BuyLinkError`.
   */
  code: number;
  onCancel: () => void;
}

/** Shown after a failed purchase. Asks the user to contact the support team, and contains the error code. */
export const ErrorModal = observer(function ErrorModal({ code, onCancel }: Props) {
  const { appearance, localization } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const goToSupport = useGoToSupport();
  // The logo with "Dark" in its name belongs to the light theme, so this choice is not the wrong
  // way round.
  const Logo = appearance.isDark ? TovrinWalletLogoSvg : TovrinWalletLogoDarkSvg;
  // The whole translated line is both shown and copied, so what the user pastes for support has
  // the words around the number too.
  const codeLine = localization.executeTemplate("buyCrypto.errorDeposit.code", { code });
  const copy = useCopyToClipboard();
  return (
    <Overlay>
      <SheetOrDialog width={620} onClose={onCancel}>
        <Message>
          <View>
            <Logo width={86} height={86} />
            <ErrorLabelSvg width={40} height={40} style={{ position: "absolute", right: -10, bottom: -10 }} />
          </View>
          <MessageTitle>{strings["buyCrypto.errorDeposit.title"]}</MessageTitle>
          <MessageText>{strings["buyCrypto.errorDeposit.description"]}</MessageText>
          <Line>
            <WarningSvg width={22} height={22} color={palette.error} />
            <Code selectable>{codeLine}</Code>
            <TouchableOpacity
              accessibilityLabel={strings["receiveCryptoScreen.copy"]}
              hitSlop={10}
              onPress={() => copy(codeLine)}
            >
              <CopySvg color={palette.info} />
            </TouchableOpacity>
          </Line>
          <Button
            variant={ButtonVariant.Primary}
            title={strings.contactSupport}
            style={{ width: "100%", maxWidth: 345 }}
            onPress={goToSupport}
          />
        </Message>
      </SheetOrDialog>
    </Overlay>
  );
});

/**
 * Has the same maximum width as the support button below, so that their edges line up.
 */
const Line = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    width: "100%",
    maxWidth: 345,
    padding: 12,
    borderWidth: 1,
    borderColor: palette.error,
    borderRadius: 8,
  },
}));

/**
 * `flex: 1` gives the text all the room between the two icons and keeps the copy button at the
 * right edge.
 */
const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flex: 1, fontSize: 14, color: palette.textPrimary },
}));
