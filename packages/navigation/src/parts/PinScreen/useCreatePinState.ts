import { useEffect, useState } from "react";
import { type CreatePinProps, CreatePinScreenStateImpl } from "./CreatePinScreenState";

/**
 * Returns the state of a new PIN, which exists until the view unmounts, and the texts of the current step. Only use
 * this in observer components, because the texts change with each step.
 */
export function useCreatePinState(props: CreatePinProps) {
  const [state] = useState(() => new CreatePinScreenStateImpl(props));
  state.setProps(props);
  useEffect(() => () => state.onUnmount(), [state]);
  return { state, texts: props.screenTexts[state.isConfirming ? "confirm" : "create"] };
}
