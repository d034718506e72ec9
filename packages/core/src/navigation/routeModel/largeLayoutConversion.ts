import { compact, divideBy } from "common";
import {
  createMetaFromNavigatorRoute,
  createRouteMeta,
  createSendFormRoute,
  createStateFromMeta,
  FALL_BACK_ENTRY,
  type NavigatorRoute,
  type NavigatorState,
  ROOT,
  type StackState,
} from "./navigatorState";
import { pickAcceptedParams } from "./pickAcceptedParams";
import { getDefaultPreviousRoute } from "./previousScreens";
import {
  type CommonNavigationState,
  type Route,
  RouteKind,
  type RouteMeta,
  type RouteParams,
  type ScreenName,
} from "./Route";
import { type FocusedParams, getWideCardOfRoute, getWideCardsOfPage } from "./wideCards";
import {
  isLimits,
  isMainHeader,
  isModal,
  isPartOfPreviousPage,
  isProfileCard,
  isSecuritySettingsCard,
  isSettingsHeader,
} from "./wideLayoutRoles";

/**
 * Converts a list of routes to the wide layout's stack. Modal screens are separate routes of the stack, and
 * neighbouring pages share one `Root` route.
 */
export function commonToLarge(list: CommonNavigationState): StackState {
  const routes = divideBy(list, ({ route }) => isModal(route.kind)).flatMap((run) =>
    run.some(({ route }) => isModal(route.kind))
      ? compact(run.map((entry) => createPage(entry)))
      : [translatePages(run)],
  );
  return routes.length > 0 ? { index: routes.length - 1, routes } : commonToLarge([FALL_BACK_ENTRY]);
}

function translatePages(entries: RouteMeta[]): NavigatorRoute {
  // A popup needs a page to appear on. If there is no page, add the wallet list.
  const isPopup = entries.every(({ route }) => isMainHeader(route.kind));
  const run = isPopup
    ? [{ route: { kind: RouteKind.LIST_WALLETS_ROUTE } }, ...entries]
    : addMissingPages(entries);
  // Several steps of the phone may share a single page in the wide layout. Keep the last step, which also knows the
  // values of the earlier ones.
  const pages = compact(run.map(translateSwitchRoute)).filter(
    ({ name }, position, all) => all[position + 1]?.name !== name,
  );
  const shown = pages.slice(-1);
  return {
    name: ROOT,
    path: shown[0]?.path,
    state: { index: 0, routes: shown, history: pages.slice(0, -1) },
  };
}

/**
 * Inserts the page that a settings step belongs to, if it's missing. The wide layout shows the step in a card on that
 * page, but links and the phone's stack may contain the step alone.
 */
function addMissingPages(entries: RouteMeta[]): RouteMeta[] {
  let page: RouteKind | undefined;
  return entries.flatMap((entry) => {
    const { kind } = entry.route;
    const ownPage = getPageOfStep(kind);
    const isMissing = ownPage !== undefined && ownPage !== page;
    page = isPartOfPreviousPage(kind) ? (ownPage ?? page) : kind;
    return isMissing ? [{ route: { kind: ownPage } }, entry] : [entry];
  });
}

function getPageOfStep(kind: RouteKind) {
  if (isSecuritySettingsCard(kind)) {
    return RouteKind.LIST_SECURITY_SETTINGS_ROUTE;
  }
  if (isProfileCard(kind)) {
    return RouteKind.SHOW_PROFILE_ROUTE;
  }
  return isLimits(kind) ? RouteKind.LIST_LIMITS_ROUTE : undefined;
}

/**
 * Converts an entry to a page. The page also contains the popup and the card steps that directly follow the entry in
 * the list. Returns `undefined` if the entry has no page of its own.
 */
export function translateSwitchRoute(
  entry: RouteMeta,
  position: number,
  run: RouteMeta[],
): NavigatorRoute | undefined {
  const { route, path } = entry;
  if (isPartOfPreviousPage(route.kind)) {
    return undefined;
  }
  switch (route.kind) {
    case RouteKind.PROMPT_COMMENT_TO_SEND_ROUTE:
      return createSendFormRoute({ ...route.params, isEditable: true }, path);
    case RouteKind.PROMPT_AMOUNT_TO_SEND_ROUTE:
      return createSendFormRoute(route.params, path);
    case RouteKind.PROMPT_AFFILIATE_PROGRAM_ROUTE:
      return { name: "PromptAffiliateProgram" };
    case RouteKind.SHOW_QR_ROUTE:
      return run[position - 1]?.route.kind === RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE
        ? undefined
        : {
            name: "ShowQrToReceiveCrypto",
            params: pickAcceptedParams("ShowQrToReceiveCrypto", route.params),
          };
    case RouteKind.PROMPT_BUY_CRYPTO_ROUTE:
      return { name: "PromptCryptoToReceive", params: { activeTab: "buy" } };
    case RouteKind.LIST_NOTIFICATION_SETTINGS_ROUTE:
      return createCardPage("ListNotificationSettings", entry, pickUntil(run, position, isSettingsHeader));
    case RouteKind.SHOW_PROFILE_ROUTE: {
      const shown = pickUntil(run, position, (kind) => isSettingsHeader(kind) || isProfileCard(kind));
      return createCardPage("ShowProfile", entry, shown);
    }
    case RouteKind.LIST_SECURITY_SETTINGS_ROUTE: {
      const shown = pickUntil(
        run,
        position,
        (kind) => isSettingsHeader(kind) || isSecuritySettingsCard(kind),
      );
      return createCardPage("ListSecuritySettings", entry, shown, route.params);
    }
    case RouteKind.LIST_LIMITS_ROUTE:
      return createCardPage("ListLimits", entry, pickUntil(run, position, isLimits));
    default:
      return createPage(entry, pickUntil(run, position, isMainHeader).at(-1));
  }
}

function createPage(entry: RouteMeta, header?: RouteMeta): NavigatorRoute | undefined {
  const page = createStateFromMeta(entry);
  if (!page || !(page.params || header)) {
    return page;
  }
  return {
    name: page.name,
    path: header?.path?.toString() ?? page.path,
    params: { ...page.params, focusedHeader: header?.route },
  };
}

/** Creates a page of cards. Each card shows the last of its steps. */
function createCardPage(
  name: ScreenName,
  entry: RouteMeta,
  shown: RouteMeta[],
  ownParams?: object,
): NavigatorRoute {
  const params: FocusedParams = {};
  for (const { route } of shown) {
    const card = getWideCardOfRoute(route.kind);
    if (card) {
      params[card.step] = route;
      params.focusedCard = card.focusedCard;
    } else {
      params.focusedHeader = route;
    }
  }
  return { name, path: (shown.at(-1)?.path ?? entry.path)?.toString(), params: { ...params, ...ownParams } };
}

/** Returns the entries after a position, until `belongs` rejects one. */
function pickUntil(run: RouteMeta[], position: number, belongs: (kind: RouteKind) => boolean): RouteMeta[] {
  const following = run.slice(position + 1);
  const end = following.findIndex(({ route }) => !belongs(route.kind));
  return end < 0 ? following : following.slice(0, end);
}

export function largeToCommon(state: NavigatorState): CommonNavigationState {
  return state.routes.length > 0 ? state.routes.flatMap(unfoldStackRoute) : [FALL_BACK_ENTRY];
}

function unfoldStackRoute(route: NavigatorRoute): RouteMeta[] {
  if (route.name !== ROOT) {
    return createMetaFromNavigatorRoute(route);
  }
  const { history = [], routes = [] }: Partial<NavigatorState> = { ...route.state };
  return [...(history as NavigatorRoute[]), ...routes].flatMap(unfoldPage);
}

function unfoldPage(page: NavigatorRoute): RouteMeta[] {
  const params: FocusedParams = { ...page.params };
  const steps = getWideCardsOfPage(page.name)
    .map(({ step }) => params[step])
    .reverse();
  const routes = compact([params.focusedHeader, ...steps.flatMap((step) => [getStepBelow(step), step])]);
  return [...unfoldOwnEntry(page), ...routes.map((route) => createRouteMeta(route, page.path))];
}

function unfoldOwnEntry(page: NavigatorRoute): RouteMeta[] {
  switch (page.name) {
    case "ListNotificationSettings":
    case "ShowProfile":
      return createMetaFromNavigatorRoute({ ...page, params: undefined });
    case "ListSecuritySettings": {
      const { onTwoFaEnabled }: RouteParams<"LIST_SECURITY_SETTINGS_ROUTE"> = { ...page.params };
      return createMetaFromNavigatorRoute({ ...page, params: { onTwoFaEnabled } });
    }
    default:
      return createMetaFromNavigatorRoute(page);
  }
}

/**
 * Returns the previous step of the same card, if there is one. The wide layout only stores the card's current step, but
 * the phone's stack also needs the previous one.
 */
function getStepBelow(step?: Route): Route | undefined {
  const below = step && getDefaultPreviousRoute(step, "wide");
  const card = getWideCardOfRoute(step?.kind);
  return card && card === getWideCardOfRoute(below?.kind) ? below : undefined;
}
