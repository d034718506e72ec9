import { expr, type Size } from "common";
import { createNullableContext, useBoolean, useForcedContext, WindowDimensionsStatic } from "common/views";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { type ReactNode, useCallback, useEffect, useMemo, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** Height of the bar without the safe area below it, until the bar was measured. */
export const TAB_BAR_CONTENT_HEIGHT = 55;

export type TabBarLayout = Size;

interface TabBarState {
  readonly visible: boolean;
  open(): void;
  hide(): void;
  changeLayout(layout: TabBarLayout): void;
  /** Observable. */
  getTabBarLayout(): TabBarLayout;
}

export const TabBarContext = createNullableContext<TabBarState>();
TabBarContext.displayName = "The tab bar";

/** Holds whether the tab bar shows, and the room that it takes from the screens. */
export function TabBarProvider({ children }: { children: ReactNode }) {
  const { windowDimensions } = useRoot();
  const { bottom } = useSafeAreaInsets();
  const [visible, open, hide] = useBoolean();
  const [layout] = useState(() =>
    observable.box<TabBarLayout>(
      {
        width: WindowDimensionsStatic.getInitialDimensions().window.width,
        height: bottom + TAB_BAR_CONTENT_HEIGHT,
      },
      { deep: false },
    ),
  );
  const changeLayout = useCallback((next: TabBarLayout) => runInAction(() => layout.set(next)), [layout]);

  useEffect(
    () =>
      windowDimensions.updates.listen(({ window }) => changeLayout({ ...layout.get(), width: window.width })),
    [windowDimensions, layout, changeLayout],
  );

  const state = useMemo(
    () => ({ visible, open, hide, changeLayout, getTabBarLayout: () => layout.get() }),
    [visible, open, hide, changeLayout, layout],
  );
  return <TabBarContext value={state}>{children}</TabBarContext>;
}

export function useTabBarContext(): TabBarState {
  return useForcedContext(TabBarContext);
}

/** For observing views: the room that the tab bar takes at the bottom of a screen. */
export function useTabBarLayout(): TabBarLayout {
  const { getTabBarLayout } = useTabBarContext();
  return expr(getTabBarLayout);
}
