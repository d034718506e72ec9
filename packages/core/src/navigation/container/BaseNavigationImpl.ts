import {
  batchDisposers,
  type DebugState,
  type Disposer,
  device,
  getInternalPath,
  type LayoutHelperStateImpl,
  type LocatorParserImpl,
  type NavigationContainerStateImpl,
} from "common";
import { action, makeObservable, observableRef, reaction } from "mobx";
import type { ConfigExchangeService } from "../../config";
import type { LocationSource } from "../../platform";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  nameToKindMap,
  readIncomingLink,
  type ScreenName,
} from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";
import { openOnTop } from "./openOnTop";
import { hasMainScreen } from "./stackHelpers";

const EXCHANGE: ScreenName = "PromptSourceCryptoToExchange";

/** Leads to any place of the app from where there is no screen to start from. */
export class BaseNavigationImpl {
  /** What is drawn of the screens belongs to one version, and starts anew with the next. */
  version = 0;
  /** The screens of a link to the exchange, and those from which the user has not moved since. */
  private _deferredLink?: { list: CommonNavigationState; place?: string };

  constructor(
    private readonly root: {
      readonly configExchange: Pick<ConfigExchangeService, "exchangeConfig">;
      readonly debug: Pick<DebugState, "debugEnabled">;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly locationSource: Pick<LocationSource, "updates">;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "latestState" | "setState" | "updates"
      >;
    },
  ) {
    makeObservable(this, { version: observableRef, reset: action });
  }

  /** From the start on: a link may come before the first screen is drawn. */
  subscribe(): Disposer {
    return batchDisposers(
      this.root.locationSource.updates.listen((link) => this.openLink(link)),
      this.root.navigationContainerState.updates.listen((list) => this._openDeferredLink(list)),
      reaction(
        () => this.root.configExchange.exchangeConfig,
        (config) => {
          if (!config?.is_active) {
            this._deferredLink = undefined;
          }
        },
      ),
    );
  }

  openLink(link: string): void {
    const path = getInternalPath(this.root.locatorParser.parse(link));
    if (path !== undefined) {
      this.openPath(path);
    }
  }

  /** Over the screens that are there: the user goes on with them afterwards. */
  openPath(path: string): void {
    this._deferredLink = undefined;
    const list = readIncomingLink(path, this.root.debug);
    if (!this.deferExchangeLink(list)) {
      this._open(list);
    }
  }

  /**
   * The phone has a tab for exchanges once the server has said that there are any. A link that leads there waits for it,
   * unless the user goes elsewhere in the meantime. It leads nowhere when the server says that there are none.
   */
  deferExchangeLink(list: CommonNavigationState): boolean {
    const { configExchange, layoutHelperState, navigationContainerState } = this.root;
    const { exchangeConfig } = configExchange;
    const isEarly =
      list.at(-1)?.route.kind === nameToKindMap[EXCHANGE] &&
      !layoutHelperState.isLarge &&
      !exchangeConfig?.is_active;
    if (isEarly && !exchangeConfig) {
      const { latestState } = navigationContainerState;
      this._deferredLink = { list, place: latestState && describePlace(latestState) };
    }
    return isEarly;
  }

  private _openDeferredLink(current: CommonNavigationState): void {
    const early = this._deferredLink;
    if (!early) {
      return;
    }
    const here = describePlace(current);
    early.place ??= here;
    if (here !== early.place) {
      this._deferredLink = undefined;
    } else if (hasMainScreen(this.root.navigationContainer.ref?.getRootState(), EXCHANGE)) {
      this._deferredLink = undefined;
      this._open(early.list);
    }
  }

  private _open(list: CommonNavigationState): void {
    const { layoutHelperState, navigationContainer, navigationContainerState } = this.root;
    const container = navigationContainer.ref;
    if (!container) {
      // One that mounts starts from there.
      navigationContainerState.setState(list);
      return;
    }
    const open = () =>
      openOnTop(container, layoutHelperState.isLarge ? commonToLarge(list) : commonToSmall(list));
    if (container.isReady()) {
      open();
    } else {
      container.addListener("ready", open);
    }
  }

  /** Leaves nothing of the screens that were open: neither what was typed there nor the way back to them. */
  reset(): void {
    this._deferredLink = undefined;
    this.root.navigationContainerState.setState(undefined);
    this.version += 1;
    device.invalidateBrowserHistory();
  }
}

function describePlace(list: CommonNavigationState): string {
  return list.map(({ route }) => route.kind).join();
}
