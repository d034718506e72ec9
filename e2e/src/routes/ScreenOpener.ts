import { isDeepStrictEqual } from "node:util";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  isPartOfPreviousPage,
  kindToNameMap,
  largeToCommon,
  type NavigatorState,
  ROOT,
  type Route,
  RouteKind,
  type RouteMeta,
  readIncomingLink,
  type StackState,
  smallToCommon,
} from "core/routeModel";
import type { JSHandle, Page } from "playwright-core";
import { type Device, followLink, type Layout, waitUntilInputHandled } from "../harness";

/** One of the app's navigation containers. */
interface Container {
  getCurrentOptions(): { title?: string } | undefined;
  getRootState(): NavigatorState | undefined;
  navigate(name: string, params?: object): void;
  resetRoot(state: StackState): void;
}

declare global {
  var navigationContainers: Container[];
}

/** Milliseconds. */
const MAX_WAIT = 1000;
const NAVIGATION_TIMEOUT = 10_000;
/** How many times to press the back button. Some screens ignore it until the user has had time to read them. */
const ATTEMPTS = 5;
const HOME: RouteMeta = { route: { kind: RouteKind.LIST_WALLETS_ROUTE } };

/** Opens screens directly, without the buttons that lead to them. */
export class ScreenOpener {
  private constructor(
    private readonly page: Page,
    private readonly layout: Layout,
    private readonly container: JSHandle<Container>,
    private readonly names: ReadonlySet<string>,
  ) {}

  /**
   * Call this before any page opens the app. The app only shares its navigators with developer tools, so this method
   * pretends to be such a tool.
   */
  static async prepare(device: Device): Promise<void> {
    // Cover the camera. Otherwise, the scanner would read a QR code and open the next screen before the scanner itself
    // has been checked.
    await device.coverCamera();
    await device.page.context().addInitScript(() => {
      globalThis.navigationContainers = [];
      Object.defineProperty(globalThis, "REACT_NAVIGATION_DEVTOOLS", {
        get: () => ({ set: (container: Container) => globalThis.navigationContainers.push(container) }),
        set() {},
      });
    });
  }

  static async create(page: Page, layout: Layout): Promise<ScreenOpener> {
    await page.getByText("Bitcoin").first().waitFor({ timeout: 60_000 });
    const containers = await page.evaluateHandle(() => globalThis.navigationContainers);
    const container = await containers.evaluateHandle(
      // Skip the sign-in, which has a navigation container of its own.
      (all, root) => all.find((one) => one.getRootState()?.routeNames?.includes(root)) as Container,
      ROOT,
    );
    const state = await container.evaluate((main) => main.getRootState());
    const tabsOrPages = state?.routes.find(({ name }) => name === ROOT)?.state?.routeNames ?? [];
    return new ScreenOpener(page, layout, container, new Set([...(state?.routeNames ?? []), ...tabsOrPages]));
  }

  /** Whether this layout shows the route at all, either on its own screen or as part of another one. */
  has(kind: RouteKind): boolean {
    const isStep = this.layout === "wide" && isPartOfPreviousPage(kind);
    return (
      this.names.has(kindToNameMap[kind] ?? "") || (isStep && this.canHold([{ route: { kind } as Route }]))
    );
  }

  /** Whether the link opens the route's own screen with all of the route's parameters. */
  isWholeIn(path: string, { kind, params }: Route): boolean {
    const list = readIncomingLink(path, { debugEnabled: false });
    const linked = list.at(-1)?.route;
    const isWhole = isDeepStrictEqual({ ...linked?.params, ...params }, { ...linked?.params });
    return linked?.kind === kind && isWhole && this.has(kind) && this.canHold(list);
  }

  async followLink(path: string): Promise<void> {
    await followLink(this.page, `com.tovrinwallet://${path}`);
  }

  async open(route: Route): Promise<void> {
    const name = kindToNameMap[route.kind] ?? "";
    if (this.names.has(name)) {
      await this.container.evaluate((main, [to, params]) => main.navigate(to, params), [
        name,
        route.params,
      ] as const);
    } else {
      await this.container.evaluate((main, state) => main.resetRoot(state), this.toState([HOME, { route }]));
    }
  }

  /** Presses the back button. Returns whether it opened another screen. */
  async goBack(): Promise<boolean> {
    const kind = await this.getKind();
    // Leave the text field first, because it would handle the key itself.
    await this.page.evaluate(() => (document.activeElement as HTMLElement | null)?.blur());
    for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
      await this.page.keyboard.press("Escape");
      // Only start counting once the simulated phone has handled the key, because a long list can delay that for
      // seconds on a busy machine.
      await waitUntilInputHandled(this.page);
      const end = Date.now() + MAX_WAIT;
      while (Date.now() < end) {
        if ((await this.getKind()) !== kind) {
          return true;
        }
      }
    }
    return false;
  }

  async goHome(): Promise<void> {
    if ((await this.getKind()) === HOME.route.kind) {
      return;
    }
    await this.container.evaluate((main, home) => main.resetRoot(home), this.toState([HOME]));
  }

  /**
   * Waits up to `NAVIGATION_TIMEOUT` until one of these screens is open, because that may take a while on a busy
   * machine.
   */
  async waitFor(...kinds: (RouteKind | undefined)[]): Promise<void> {
    const end = Date.now() + NAVIGATION_TIMEOUT;
    while (!kinds.includes(await this.getKind()) && Date.now() < end) {
      await this.page.waitForTimeout(20);
    }
  }

  /** Returns the title of the current screen from the app's table of routes. */
  async getTitle(): Promise<string | undefined> {
    return this.container.evaluate((main) => main.getCurrentOptions()?.title);
  }

  /** Returns the route of the current screen. */
  async getKind(): Promise<RouteKind | undefined> {
    const state = await this.container.evaluate((main) => main.getRootState());
    return state && this.readKind(state);
  }

  /** Whether this layout can show the last route of the list. If it can't, it shows another route instead. */
  private canHold(list: CommonNavigationState): boolean {
    return this.readKind(this.toState(list)) === list.at(-1)?.route.kind;
  }

  private toState(list: CommonNavigationState): StackState {
    return (this.layout === "phone" ? commonToSmall : commonToLarge)(list);
  }

  private readKind(state: NavigatorState): RouteKind | undefined {
    return (this.layout === "phone" ? smallToCommon : largeToCommon)(state).at(-1)?.route.kind;
  }
}
