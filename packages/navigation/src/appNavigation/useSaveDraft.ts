import { type NavigationState, useNavigation, useRoute } from "@react-navigation/native";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useRef } from "react";

/**
 * Calls `save` when the layout changes, and when another page of the wide layout replaces this one. The screen is
 * unmounted then, so `save` should store the user's input in the route, where the screen can find it later.
 */
export function useSaveDraft(save: () => void): void {
  useBeforeLayoutChange(save);
  useBeforePageChange(save);
}

/**
 * Calls `save` when another page of the wide layout replaces this one. At this point, `save` can still change the route
 * of this page.
 */
export function useBeforePageChange(save: () => void): void {
  const latest = useRef(save);
  latest.current = save;
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(
    () => () => {
      const { type, history = [] } = navigation.getState() as NavigationState;
      // This function also runs when the page stays open and only the step in its card changes. Don't save then,
      // because the route already contains the new step, and `save` would overwrite it.
      if (type === "switch" && (history as { key: string }[]).some((page) => page.key === key)) {
        latest.current();
      }
    },
    [navigation, key],
  );
}

/**
 * Calls `save` when the layout changes, while the views of the old layout still exist. The new layout then starts with
 * the saved state.
 */
function useBeforeLayoutChange(save: () => void): void {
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
