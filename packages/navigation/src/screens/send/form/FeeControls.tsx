/*
 * Puts the commission row, if free sending has a minimum amount, above the fee selector in one
 * frame.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { CommissionSwitcher } from "./CommissionSwitcher";
import { FeeSelector } from "./FeeSelector";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

/** The phone's controls for the fee. */
export const FeeControls = observer(function FeeControls({
  state,
}: {
  state: PromptOutputAddressBindingState;
}) {
  return (
    <Frame>
      {state.minFreeAmount !== undefined && <CommissionSwitcher state={state} />}
      <FeeSelector state={state} />
    </Frame>
  );
});

/**
 * Without `overflow: "hidden"`, the selector's coloured title row would cover the rounded corners
 * of the frame.
 */
const Frame = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 6 },
}));
