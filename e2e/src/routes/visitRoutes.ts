import { type Route, RouteKind, stateToPublicPath } from "core/routeModel";
import type { Page } from "playwright-core";
import type { Sandbox } from "sandbox";
import { inspectControls, type Layout, type User } from "../harness";
import { getSampleRouteParams } from "./getSampleRouteParams";
import { inspectScreen } from "./inspectScreen";
import { ScreenOpener } from "./ScreenOpener";

/** The routes that only lead on, or show nothing by themselves. */
const LEADS_TO: Partial<Record<RouteKind, RouteKind>> = {
  PROMPT_CLOSE_APP_ROUTE: "LIST_WALLETS_ROUTE",
  PROMPT_TUTORIAL_START_ROUTE: "LIST_WALLETS_ROUTE",
  QR_REDIRECT_ROUTE: "LIST_WALLETS_ROUTE",
  REDIRECT_TO_SEND_ROUTE: "PROMPT_OUTPUT_ADDRESS_ROUTE",
  // The visitor has two-factor authentication.
  TWO_FA_REQUIRED_ROUTE: "LIST_WALLETS_ROUTE",
};

/** Pages that go through the routes side by side. */
const PAGES = 3;

/**
 * Opens every route: by its link, and from another screen where the link doesn't carry all that it needs. Gives what is
 * wrong with them.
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
  // Each page takes the next.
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
        problems = [...(await page.evaluate(inspectScreen)), ...(await page.evaluate(inspectControls))];
        shown = await opener.getKind();
        // A link takes a while, and that was the screen before.
      } while (shown !== before);
      if (isExpected && shown !== kind && shown !== LEADS_TO[kind]) {
        problems.push(`leads to ${shown}. Does "getSampleRouteParams" give what it needs?`);
      }
      const title = (await opener.getTitle()) ?? "Tovrin Wallet";
      if ((await page.title()) !== title.trim()) {
        problems.push(`is called "${await page.title()}" in place of "${title}"`);
      }
      faults.push(...problems.map((problem) => `${kind} by ${way}: ${problem}`));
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
        // Of a link that lacks something it is enough that it leads to a place in order.
        shown = await look(kind, "link", opener.isWholeIn(path, route));
      }
      if (shown !== kind && opener.has(kind)) {
        await opener.open(route);
        shown = await look(kind, "the screen before", true);
      }
      const isBack = shown && (await opener.goBack());
      // What lies below the wallets is not the app's.
      if (shown && shown !== "LIST_WALLETS_ROUTE" && !isBack) {
        faults.push(`${kind}: has no way back`);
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
