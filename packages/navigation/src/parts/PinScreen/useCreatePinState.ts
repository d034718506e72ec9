import { useEffect, useState } from "react";
import { type CreatePinProps, CreatePinScreenStateImpl } from "./CreatePinScreenState";

/**
 * Returns the state of the form for creating a PIN, and the texts of its current step. Only use this in observer
 * components, because the texts change with each step.
 */
export function useCreatePinState(props: CreatePinProps) {
  const [state] = useState(() => new CreatePinScreenStateImpl(props));
  state.setProps(props);
  useEffect(() => () => state.onUnmount(), [state]);
  return { state, texts: props.screenTexts[state.isConfirming ? "confirm" : "create"] };
}
