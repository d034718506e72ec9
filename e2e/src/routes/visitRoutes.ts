import { type Route, RouteKind, stateToPublicPath } from "core/routeModel";
import type { Page } from "playwright-core";
import type { Sandbox } from "sandbox";
import { findControlProblems, type Layout, type User } from "../harness";
import { findScreenProblems } from "./findScreenProblems";
import { getSampleRouteParams } from "./getSampleRouteParams";
import { ScreenOpener } from "./ScreenOpener";

/** The screens that some routes may open instead of their own. */
const LEADS_TO: Partial<Record<RouteKind, RouteKind>> = {
  PROMPT_CLOSE_APP_ROUTE: "LIST_WALLETS_ROUTE",
  PROMPT_TUTORIAL_START_ROUTE: "LIST_WALLETS_ROUTE",
  QR_REDIRECT_ROUTE: "LIST_WALLETS_ROUTE",
  REDIRECT_TO_SEND_ROUTE: "PROMPT_OUTPUT_ADDRESS_ROUTE",
  // These screens close themselves, because the test account already has two-factor authentication.
  LIST_AUTH_APPS_ROUTE: "SHOW_TWO_FA_SETTINGS_ROUTE",
  TWO_FA_REQUIRED_ROUTE: "LIST_WALLETS_ROUTE",
};

/** The number of windows that visit routes at the same time. */
const PAGES = 3;

/**
 * Follows the link to each route, and returns the problems found on the screens that open. If a link leads to a
 * different screen, also opens the route's own screen directly.
 */
export async function visitRoutes(
  twoFaUser: User,
  layout: Layout,
  server: Sandbox,
  onShown?: (kind: RouteKind, page: Page) => Promise<void>,
): Promise<string[]> {
  const { device } = twoFaUser;
  await ScreenOpener.prepare(device);
  await twoFaUser.returnAfter("minutes");
  const paramsTable = await getSampleRouteParams(server, "demo2fa");
  const faults: string[] = [];
  // All windows share this iterator, so each one takes the next route that is left.
  const kinds = Object.values(RouteKind).values();

  const visitSome = async (page: Page) => {
    const opener = await ScreenOpener.create(page, layout);
    const look = async (kind: RouteKind, way: string, isExpected: boolean) => {
      if (isExpected) {
        await opener.waitFor(kind, LEADS_TO[kind]);
      }
      let problems: string[];
      let before: RouteKind | undefined;
      let shown = await opener.getKind();
      do {
        before = shown;
        problems = [
          ...(await page.evaluate(findScreenProblems)),
          ...(await page.evaluate(findControlProblems)),
        ];
        shown = await opener.getKind();
        // Inspect again if another screen has opened in the meantime, because `problems` may be those of the previous
        // screen.
      } while (shown !== before);
      if (isExpected && shown !== kind && shown !== LEADS_TO[kind]) {
        problems.push(`opens ${shown} instead. Does "getSampleRouteParams" return the right parameters?`);
      }
      const title = (await opener.getTitle()) ?? "Tovrin Wallet";
      if ((await page.title()) !== title.trim()) {
        problems.push(`has the title "${await page.title()}" instead of "${title}"`);
      }
      faults.push(...problems.map((problem) => `${kind}, opened by ${way}: ${problem}`));
      if (shown === kind) {
        await onShown?.(kind, page);
      }
      return shown;
    };
    for (const kind of kinds) {
      const route = { kind, params: paramsTable[kind] } as Route;
      const path = stateToPublicPath([{ route }]);
      await opener.goHome();
      let shown: RouteKind | undefined;
      if (path !== "") {
        await opener.followLink(path);
        // Only expect the route's own screen if the link contains all parameters of the route. Otherwise, the link may
        // open any screen, as long as that screen has no faults.
        shown = await look(kind, "link", opener.isWholeIn(path, route));
      }
      if (shown !== kind && opener.has(kind)) {
        await opener.open(route);
        shown = await look(kind, "the previous screen", true);
      }
      const isBack = shown && (await opener.goBack());
      // Leave out the wallet list, because there is no screen below it.
      if (shown && shown !== "LIST_WALLETS_ROUTE" && !isBack) {
        faults.push(`${kind}: can't be left with the back button`);
      }
    }
  };

  const visits = [visitSome(device.page)];
  while (visits.length < PAGES) {
    visits.push(visitSome(await device.openPage()));
  }
  await Promise.all(visits);
  return faults;
}
