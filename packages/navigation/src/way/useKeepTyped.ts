import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useRef } from "react";

/**
 * When the window is turned, a screen of the other layout takes this one's place and knows its route alone. `save`
 * writes there what the user has typed.
 */
export function useKeepTyped(save: () => void): void {
  const { largeNavigationContainerBinding, layoutHelperState, smallNavigationContainerBinding } = useRoot();
  const latest = useRef(save);
  latest.current = save;
  useEffect(
    () =>
      reaction(
        () => layoutHelperState.isLarge,
        (_, wasLarge) => {
          latest.current();
          (wasLarge ? largeNavigationContainerBinding : smallNavigationContainerBinding).keepState();
        },
      ),
    [largeNavigationContainerBinding, layoutHelperState, smallNavigationContainerBinding],
  );
}
