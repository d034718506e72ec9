import { useRoot } from "core";
import { useMemo, useState } from "react";
import { createPhoneWay } from "./phoneWay";
import { useShownStep } from "./StepCard";
import { useStackNavigateBack } from "./stackActions";
import { useHere } from "./useHere";
import type { Way } from "./Way";
import { createWideWay } from "./wideWay";

/** The ways on and back from a screen, in either layout. */
export function useWay(): Way {
  const { layoutHelperState } = useRoot();
  // When the window is turned, the other layout draws screens of its own.
  const [isWide] = useState(layoutHelperState.isLarge);
  const here = useHere();
  const backWith = useStackNavigateBack(here);
  const shown = useShownStep();
  return useMemo(
    () => (isWide ? createWideWay(here, backWith, shown) : createPhoneWay(here, backWith)),
    [isWide, here, backWith, shown],
  );
}
