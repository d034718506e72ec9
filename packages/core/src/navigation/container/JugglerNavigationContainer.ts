/*
 * Chooses between the navigation containers of the large and the small layout, so that callers
 * needn't know which one is in use.
 */
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import type { LayoutHelperStateImpl } from "common";

interface Binding {
  readonly ref?: NavigationContainerRef<ParamListBase>;
}

/** Provides the navigation container of the current layout. */
export class JugglerNavigationContainer {
  constructor(
    private readonly root: {
      readonly largeNavigationContainerBinding: Binding;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly smallNavigationContainerBinding: Binding;
    },
  ) {}

  /**
   * Evaluated on each access, so read it again after a layout change instead of keeping the
   * result. It's undefined while the chosen binding has no container.
   */
  get ref(): NavigationContainerRef<ParamListBase> | undefined {
    const { largeNavigationContainerBinding, layoutHelperState, smallNavigationContainerBinding } = this.root;
    return (layoutHelperState.isLarge ? largeNavigationContainerBinding : smallNavigationContainerBinding)
      .ref;
  }
}
