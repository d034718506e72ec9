/*
 * Renders the top of the wide fee step: a back button, whose press is left to the caller, and
 * below it a framed box with the switch for free sending and a text about the minimum amount. The
 * box depends on the form state that is passed in, and the header follows its changes as an
 * observer.
 */
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { WideBackButton } from "ui";
import { FreeSendingSwitch, type PromptOutputAddressBindingState } from "../form";

interface Props {
  state: PromptOutputAddressBindingState;
  onBackPress: () => void;
}

/** The back button, and the switch for free sending if the currency supports it. */
export const LgSendCommissionHeader = observer(function LgSendCommissionHeader({
  state,
  onBackPress,
}: Props) {
  const { strings, templates } = useRoot().translation;
  // The whole box is left out if this is `undefined`. The comparison is explicit because a plain
  // truthiness test would also hide the box for a minimum of 0.
  const { minFreeAmount } = state;
  return (
    <>
      <WideBackButton title={strings["sendCrypto.commission.lgTitle"]} onPress={onBackPress} />
      {minFreeAmount !== undefined && (
        <Frame>
          <Choice>
            <Label>{strings["sendCrypto.comission"]}</Label>
            <FreeSendingSwitch state={state} />
          </Choice>
          <Info>{templates["sendCrypto.minerFee.info"]({ minFreeAmount })}</Info>
        </Frame>
      )}
    </>
  );
});

const Frame = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
    padding: 20,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 8,
  },
}));

/**
 * `flex: 1` here and in `Info` divides the row into two equal halves.
 */
const Choice = variance(View)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12 },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, color: palette.textPrimary },
}));

const Info = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flex: 1, fontSize: 13, lineHeight: 18, color: palette.textAdditional2 },
}));
