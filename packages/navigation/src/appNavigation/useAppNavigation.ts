import { useRoot } from "core";
import { useMemo, useState } from "react";
import type { AppNavigation } from "./AppNavigation";
import { createPhoneNavigation } from "./phoneNavigation";
import { useStackNavigateBack } from "./stackActions";
import { useCurrentScreen } from "./useCurrentScreen";
import { createWideNavigation } from "./wideNavigation";

/**
 * Returns the functions that open other screens and go back, for the current layout. The object stays the same between
 * renders.
 */
export function useAppNavigation(): AppNavigation {
  const { layoutHelperState } = useRoot();
  // Read the layout only once. If it changes, this screen is replaced by a new one that belongs to the new layout.
  const [isWide] = useState(layoutHelperState.isLarge);
  const here = useCurrentScreen();
  const backWith = useStackNavigateBack(here);
  return useMemo(
    () => (isWide ? createWideNavigation(here, backWith) : createPhoneNavigation(here, backWith)),
    [isWide, here, backWith],
  );
}
