/*
 * Draws the row about the commission, with a tooltip that states the minimum amount for free
 * sending. The choice isn't kept here: the switch reads it from the withdrawal's state and writes
 * it with `setHasNoCommission`, which stores a chosen fee. Both components are observers, so they
 * follow the amount while the user types.
 */
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Switch, Tooltip } from "ui";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

interface Props {
  state: PromptOutputAddressBindingState;
}

/** Lets the user send for free if the amount is large enough. Free payments take longer. */
export const CommissionSwitcher = observer(function CommissionSwitcher({ state }: Props) {
  const { strings, templates } = useRoot().translation;
  return (
    <Row>
      <Label>{strings["sendCrypto.comission"]}</Label>
      <Tooltip
        title={strings["sendCrypto.comission.tooltip.title"]}
        text={templates["sendCrypto.minerFee.info"]({ minFreeAmount: state.minFreeAmount ?? "0" })}
        closeText={strings["sendCrypto.comission.tooltip.close"]}
      />
      <End>
        <FreeSendingSwitch state={state} />
      </End>
    </Row>
  );
});

/**
 * If the minimum is "0.01", an amount of "0.005" or a missing amount disables the switch.
 */
export const FreeSendingSwitch = observer(function FreeSendingSwitch({ state }: Props) {
  const { strings } = useRoot().translation;
  return (
    <Switch
      accessibilityLabel={strings["sendCrypto.comission"]}
      active={state.hasNoCommission}
      // Without an estimate, the user can't choose to pay a fee.
      disabled={!state.isEnoughAmountForFreeSend || state.recommendedFee === undefined}
      onChange={(isOn) => state.setHasNoCommission(!isOn)}
    />
  );
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 6, padding: 15 },
}));

/**
 * `flexShrink` lets a long translation wrap instead of pushing the switch out of the row.
 */
const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, color: palette.textPrimary },
}));

const End = variance(View)(() => ({ root: { marginLeft: "auto" } }));
