/*
 * Stacks the commission row and the fee choice in one bordered frame, both working on the same
 * withdrawal state. The commission row is left out while the state has no minimum amount for free
 * sending.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { CommissionSwitcher } from "./CommissionSwitcher";
import { FeeChoice } from "./FeeChoice";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

/** The phone's controls for the fee. */
export const FeeBlock = observer(function FeeBlock({ state }: { state: PromptOutputAddressBindingState }) {
  return (
    <Frame>
      {state.minFreeAmount !== undefined && <CommissionSwitcher state={state} />}
      <FeeChoice state={state} />
    </Frame>
  );
});

const Frame = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 6 },
}));
