import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Heading, ModalBackdrop } from "ui";
import { CrossSvg } from "ui/icons";
import type { OtpLayoutProps } from "./OtpLayoutProps";

/** The layout of the code prompt in a dialog. It doesn't show the biometric button. */
export const ModalOtpLayout = observer(function ModalOtpLayout({
  titleText,
  input,
  helpLink,
  resendButton,
  onCancel,
}: OtpLayoutProps) {
  const strings = useStrings();
  return (
    <ModalBackdrop onClose={onCancel}>
      <Column>
        <Panel>
          <Header>
            <Title>{titleText}</Title>
            <TouchableOpacity onPress={onCancel} hitSlop={35} accessibilityLabel={strings["GoBack.text"]}>
              <CrossSvg width={22} height={22} />
            </TouchableOpacity>
          </Header>
          <Middle>{input}</Middle>
        </Panel>
        {helpLink}
        {resendButton && <ButtonBackground>{resendButton}</ButtonBackground>}
      </Column>
    </ModalBackdrop>
  );
});

const Column = variance(View)(() => ({
  root: { flexShrink: 1, gap: 15, width: 380, maxWidth: "100%" },
}));

const Panel = variance(View)(({ palette }) => ({
  root: {
    flexShrink: 1,
    height: 400,
    padding: 20,
    borderRadius: 10,
    backgroundColor: palette.background,
  },
}));

const Header = variance(View)(() => ({
  root: { flexDirection: "row", gap: 15, alignItems: "center", justifyContent: "space-between" },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 18, lineHeight: 22, color: palette.textMain },
}));

const Middle = variance(View)(() => ({ root: { flex: 1, justifyContent: "center" } }));

/**
 * The background of the resend button. Without it, the app behind the dialog would show through during the countdown,
 * when the button is translucent.
 */
const ButtonBackground = variance(View)(({ palette }) => ({
  root: { borderRadius: 10, backgroundColor: palette.background },
}));
