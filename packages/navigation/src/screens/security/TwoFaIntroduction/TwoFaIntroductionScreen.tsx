/*
 * Draws the introduction to two-factor authentication as a prompt with a title, a list of benefits
 * and two buttons. It holds no navigation of its own: the caller decides through the two callbacks
 * where enabling and closing lead, while the help button opens its page by itself.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant, useIsDimensions } from "ui";
import { CheckSvg } from "ui/icons";
import { LockSvg } from "ui/images";
import { Prompt, PromptButtons, PromptText, PromptTitle, PromptWords } from "../prompts";
import { TwoFaFaqButton } from "../TwoFaFaqButton";

interface Props {
  onEnable: () => void;
  onClose: () => void;
}

export const TwoFaIntroductionScreen = observer(function TwoFaIntroductionScreen({
  onEnable,
  onClose,
}: Props) {
  // The benefits come from a single translated string, split at semicolons: "a;b" gives two rows.
  // Each text is also the React key of its row, so a translation must not repeat a benefit or use
  // a semicolon within one.
  const strings = useStrings();
  const { palette } = useTheme();
  // In large windows both buttons share the width equally; otherwise this is false, which React
  // Native ignores as a style.
  const style = useIsDimensions("lg") && { flex: 1 };
  return (
    <Prompt onClose={onClose}>
      <PromptWords>
        <LockSvg />
        <PromptTitle>{strings["twoFaWelcomeScreen.body.title"]}</PromptTitle>
        <PromptText>{strings["twoFaWelcomeScreen.body.description"]}</PromptText>
      </PromptWords>
      <Benefits>
        {strings["twoFaWelcomeScreen.body.benefits"].split(";").map((benefit) => (
          <Benefit key={benefit}>
            <Badge>
              <CheckSvg width={12} height={12} color={palette.success} />
            </Badge>
            <BenefitText>{benefit}</BenefitText>
          </Benefit>
        ))}
      </Benefits>
      <PromptButtons>
        <TwoFaFaqButton testID="2fa_more_in_faq" style={style} />
        <Button
          testID="2fa_enable"
          variant={ButtonVariant.Primary}
          title={strings["twoFaWelcomeScreen.button"]}
          style={style}
          onPress={onEnable}
        />
      </PromptButtons>
    </Prompt>
  );
});

const Benefits = variance(View)(() => ({
  root: { gap: 12, alignSelf: "center", maxWidth: "100%", marginTop: 20 },
}));

const Benefit = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 12 } }));

/**
 * A radius of 11, half of the 22 in width and height, makes a circle.
 */
const Badge = variance(View)(({ palette }) => ({
  root: {
    width: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    backgroundColor: palette.additional6,
  },
}));

const BenefitText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 16, lineHeight: 22, color: palette.textPrimary },
}));
