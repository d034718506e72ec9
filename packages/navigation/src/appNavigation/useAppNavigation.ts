import { useRoot } from "core";
import { useMemo, useState } from "react";
import type { AppNavigation } from "./AppNavigation";
import { createPhoneNavigation } from "./phoneNavigation";
import { useStackNavigateBack } from "./stackActions";
import { useCurrentScreen } from "./useCurrentScreen";
import { createWideNavigation } from "./wideNavigation";

/** The ways on and back from a screen, in either layout. They stay the same object. */
export function useAppNavigation(): AppNavigation {
  const { layoutHelperState } = useRoot();
  // When the window is turned, the other layout draws screens of its own.
  const [isWide] = useState(layoutHelperState.isLarge);
  const here = useCurrentScreen();
  const backWith = useStackNavigateBack(here);
  return useMemo(
    () => (isWide ? createWideNavigation(here, backWith) : createPhoneNavigation(here, backWith)),
    [isWide, here, backWith],
  );
}
