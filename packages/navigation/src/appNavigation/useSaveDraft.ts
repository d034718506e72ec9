import { type NavigationState, useNavigation, useRoute } from "@react-navigation/native";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useRef } from "react";

/**
 * A screen may begin anew and know its route alone: that of the other layout when the window is turned, and a wide page
 * when the user comes back from the one that took its place. `save` writes into the route what he has typed.
 */
export function useSaveDraft(save: () => void): void {
  useBeforeLayoutChange(save);
  useBeforePageChange(save);
}

/** For what a wide page writes into its route before another one takes its place. */
export function useBeforePageChange(save: () => void): void {
  const latest = useRef(save);
  latest.current = save;
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(
    () => () => {
      const { type, history = [] } = navigation.getState() as NavigationState;
      // A step that makes way for another one in the same card is done.
      if (type === "switch" && (history as { key: string }[]).some((page) => page.key === key)) {
        latest.current();
      }
    },
    [navigation, key],
  );
}

/** For what the other layout takes over before the views of this one are gone. */
export function useBeforeLayoutChange(save: () => void): void {
  const { largeNavigationContainerBinding, layoutHelperState, smallNavigationContainerBinding } = useRoot();
  const latest = useRef(save);
  latest.current = save;
  useEffect(
    () =>
      reaction(
        () => layoutHelperState.isLarge,
        (_, wasLarge) => {
          latest.current();
          (wasLarge ? largeNavigationContainerBinding : smallNavigationContainerBinding).saveState();
        },
      ),
    [largeNavigationContainerBinding, layoutHelperState, smallNavigationContainerBinding],
  );
}
