import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { Button, ButtonColor, ButtonIconPosition, ButtonVariant } from "../../controls";
import { ArrowRightBigSVG } from "../../icons";
import { useIsDimensions } from "../../theme";
import { SafeAreaScrollView, type SafeAreaScrollViewProps } from "../layouts";
import { ErrorText } from "./ErrorText";

interface Props extends SafeAreaScrollViewProps {
  children: ReactNode;
  stepCurrent?: number;
  stepTotal?: number;
  /** The step is open to change one value, outside the order of the steps. */
  isEditable: boolean;
  error?: string;
  disabled?: boolean;
  onSubmit: () => void;
  getHasNoCommission?: () => boolean;
  navigateButtonText?: string;
}

/** One step of sending, with the button that leads to the next one. */
export const SendCryptoModal = observer(function SendCryptoModal({
  children,
  stepCurrent,
  stepTotal,
  isEditable,
  error,
  disabled = false,
  onSubmit,
  getHasNoCommission,
  navigateButtonText,
  ...others
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const hasCounter = !isEditable && !isWide && stepCurrent !== undefined && stepTotal !== undefined;
  return (
    <Page {...others}>
      {children}
      <Bottom>
        {error !== undefined && <ErrorWords error={error} />}
        {hasCounter && (
          <Counter>
            {strings["sendCrypto.step"]} {stepCurrent}/{stepTotal}
          </Counter>
        )}
        {getHasNoCommission?.() && <Notice>{strings["Send.Step.Message.NoCommission"]}</Notice>}
        <NextButton
          testID="commission-submit-btn"
          title={navigateButtonText ?? strings["sendCrypto.nextButton"]}
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          Icon={ArrowRightBigSVG}
          iconPosition={ButtonIconPosition.Right}
          disabled={disabled || Boolean(error)}
          onPress={onSubmit}
        />
      </Bottom>
    </Page>
  );
});

/** Each word stands alone, so that the lines break between them and stay centred. */
function ErrorWords({ error }: { error: string }) {
  return (
    <Words accessibilityRole="alert" accessible accessibilityLabel={error}>
      {error.split(" ").map((word, index) => (
        <ErrorText key={index} offsetRight>
          {word}
        </ErrorText>
      ))}
    </Words>
  );
}

const Page = variance(SafeAreaScrollView)(
  ({ palette, mediaQuery }) => ({
    root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { backgroundColor: palette.uiPrimary } }),
    content: {
      paddingTop: 15,
      paddingHorizontal: 15,
      borderRadius: 20,
      ...mediaQuery<ViewStyle>({
        [LG_BREAKPOINT]: {
          paddingTop: 30,
          paddingHorizontal: 30,
          paddingBottom: 30,
          borderRadius: 8,
          backgroundColor: palette.background,
        },
      }),
    },
  }),
  (_theme, { content }) => ({ contentContainerStyle: content }),
);

const Bottom = variance(View)(() => ({ root: { marginTop: "auto" } }));

const Words = variance(View)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", maxWidth: "100%" },
}));

const Counter = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginVertical: 20, textAlign: "center", color: palette.textPrimary },
}));

const Notice = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginBottom: 20, textAlign: "center", color: palette.textAdditional2 },
}));

const NextButton = variance(Button)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { width: 345, alignSelf: "center" } }),
}));
