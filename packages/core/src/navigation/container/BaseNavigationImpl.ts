import {
  type DebugState,
  type Disposer,
  device,
  getInternalPath,
  type LayoutHelperStateImpl,
  type LocatorParserImpl,
  type NavigationContainerStateImpl,
} from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { LocationSource } from "../../platform";
import { type CommonNavigationState, commonToLarge, commonToSmall, readOutsideLink } from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";
import { openOver } from "./openOver";

/** Leads to any place of the app from where there is no screen to start from. */
export class BaseNavigationImpl {
  /** What is drawn of the screens belongs to one version, and starts anew with the next. */
  version = 0;

  constructor(
    private readonly root: {
      readonly debug: Pick<DebugState, "debugEnabled">;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly locationSource: Pick<LocationSource, "updates">;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "setState"
      >;
    },
  ) {
    makeObservable(this, { version: observableRef, reset: action });
  }

  /** From the start on: a link may come before the first screen is drawn. */
  subscribe(): Disposer {
    return this.root.locationSource.updates.listen((link) => this.openLink(link));
  }

  openLink(link: string): void {
    const path = getInternalPath(this.root.locatorParser.parse(link));
    if (path !== undefined) {
      this.openPath(path);
    }
  }

  /** Over the screens that are there: the user goes on with them afterwards. */
  openPath(path: string): void {
    const { debug, layoutHelperState, navigationContainer, navigationContainerState } = this.root;
    const list = readOutsideLink(path, debug);
    const container = navigationContainer.ref;
    if (!container) {
      // One that mounts starts from there.
      navigationContainerState.setState(list);
      return;
    }
    const open = () =>
      openOver(container, layoutHelperState.isLarge ? commonToLarge(list) : commonToSmall(list));
    if (container.isReady()) {
      open();
    } else {
      container.addListener("ready", open);
    }
  }

  /** Leaves nothing of the screens that were open: neither what was typed there nor the way back to them. */
  reset(): void {
    this.root.navigationContainerState.setState(undefined);
    this.version += 1;
    device.forgetPages();
  }
}
