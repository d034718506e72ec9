import { useEffect, useState } from "react";
import { type CreatePinProps, CreatePinScreenStateImpl } from "./CreatePinScreenState";

/** One state for as long as the view is mounted. For observing views, which redraw with its steps. */
export function useCreatePinState(props: CreatePinProps) {
  const [state] = useState(() => new CreatePinScreenStateImpl(props));
  state.setProps(props);
  useEffect(() => () => state.onUnmount(), [state]);
  return { state, texts: props.screenTexts[state.isConfirming ? "confirm" : "create"] };
}
