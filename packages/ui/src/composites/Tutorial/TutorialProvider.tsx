/*
 * Creates one `TutorialState` and shares it through a context, so that the views which register
 * steps and the renderer which draws them work on the same object.
 */
import { createNullableContext, useForcedContext } from "common/views";
import { useRoot } from "core";
import { type ReactNode, useState } from "react";
import { Layers } from "../Overlay";
import { TutorialRenderer } from "./TutorialRenderer";
import { TutorialState } from "./TutorialState";

const StepTutorialContext = createNullableContext<TutorialState>();
StepTutorialContext.displayName = "The step tutorial";

/** Renders the tour on top of the app. */
export function TutorialProvider({ children }: { children: ReactNode }) {
  const root = useRoot();
  // The initializer function keeps one state across renders. Building it directly in the component
  // would lose the current step and the registered steps.
  const [state] = useState(() => new TutorialState(root));
  return (
    <StepTutorialContext value={state}>
      <Layers>
        {children}
        <TutorialRenderer state={state} />
      </Layers>
    </StepTutorialContext>
  );
}

export function useStepTutorial(): TutorialState {
  return useForcedContext(StepTutorialContext);
}
