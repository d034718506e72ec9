import {
  getStateFromPath,
  type NavigatorScreenParams,
  type ParamListBase,
  type PathConfigMap,
} from "@react-navigation/core";
import { LazyPathImpl } from "common";
import {
  commonToSmall,
  kindToNameMap,
  type NavigatorState,
  pathToState,
  type Route,
  RouteKind,
  stateToPath,
} from "core/routeModel";
import type { Result } from "../main";
import { median } from "../median";

/**
 * Links to different areas of the app. They only contain parameters that both the app and React Navigation pass to the
 * screen.
 */
const LINKS = [
  "",
  "menu",
  "profile",
  "docs",
  "uploadDocument?type=passport",
  "2fa",
  "2faIntroduction?type=telegram",
  "allSessions",
  "updateIp?id=I1&ip=%3A%3A1&n=home&type=white",
  "limit?w=W1&p=monthly",
  "updateLimit?w=W1&p=daily&l=0.5&c=BTC",
  "wallet/W1?c=BTC",
  "cryptoToReceive?s=btc",
  "receive/W1?a=1BoatSLRHtKNngkdXEeobR76b53LETtpyT&c=BTC&net=bitcoin%3Amain",
  "o/BTC/1BoatSLRHtKNngkdXEeobR76b53LETtpyT/0.1/bitcoin%3Amain",
  "outAddress/W1?ato=1BoatSLRHtKNngkdXEeobR76b53LETtpyT&c=BTC&sum=0.5&net=bitcoin%3Amain&edit",
  "confirmSending/W1?ato=T1&sum=5&mes=hi&ccc=USDT&net=tron%3Amain&ac=USDT&fee=0.1&fixed",
  "exchangeReceipt/W1?to=W2&cto=ETH&v=2&t",
  "confirmExchange?token=T&r=15&d=lq0&wFrom=W1&isT&vFrom=1&vTo=2&cFrom=BTC&cTo=ETH",
  "ListHistory?wId=W1&from=lq0&to=lqz&kind=exchange",
  "transaction/T1",
  "qrHistory?address=1Abc&error=4",
];

/** The path parameters of the routes, in the format of React Navigation. */
const PATH_ENDINGS = new Map<RouteKind, string>([
  [RouteKind.REDIRECT_TO_SEND_ROUTE, "/:crypto/:address/:amount/:addressNetwork"],
  ...[
    RouteKind.SHOW_WALLET_ROUTE,
    RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE,
    RouteKind.SHOW_QR_ROUTE,
    RouteKind.LIST_INPUT_ADDRESSES_ROUTE,
    RouteKind.PROMPT_RECEIVE_NETWORK_ROUTE,
    RouteKind.PROMPT_INPUT_NETWORK_ROUTE,
    RouteKind.PROMPT_ADDRESS_FORMAT_ROUTE,
    RouteKind.QR_REDIRECT_ROUTE,
    RouteKind.PROMPT_OUTPUT_ADDRESS_ROUTE,
    RouteKind.PROMPT_OUTPUT_NETWORK_ROUTE,
    RouteKind.PROMPT_AMOUNT_TO_SEND_ROUTE,
    RouteKind.PROMPT_COMMENT_TO_SEND_ROUTE,
    RouteKind.PROMPT_COMMISSION_FOR_SENDING_ROUTE,
    RouteKind.PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE,
    RouteKind.PROMPT_OTP_TO_SEND_CRYPTO_ROUTE,
    RouteKind.PROMPT_EXCHANGE_RECEIPT_ROUTE,
    RouteKind.PROMPT_CRYPTO_TO_EXCHANGE_ROUTE,
    RouteKind.SHOW_TRANSACTION_ROUTE,
  ].map((kind) => [kind, "/:id"] as const),
]);

/** Describes the app's routes in the format of React Navigation. */
function createLinkingConfig() {
  const tabNames = commonToSmall([{ route: { kind: RouteKind.LIST_WALLETS_ROUTE } }]).routes[0]?.state
    ?.routeNames;
  const tabs: PathConfigMap<ParamListBase> = {};
  const screens: PathConfigMap<Record<string, NavigatorScreenParams<ParamListBase>>> = {
    Root: { screens: tabs },
  };
  for (const kind of Object.values(RouteKind)) {
    const name = kindToNameMap[kind];
    const segment = stateToPath([{ route: { kind } as Route }]).pathname[0];
    if (name && segment !== undefined) {
      (tabNames?.includes(name) ? tabs : screens)[name] = segment + (PATH_ENDINGS.get(kind) ?? "");
    }
  }
  return { screens };
}

const config = createLinkingConfig();

const readers = {
  ours: (link: string): NavigatorState => commonToSmall(pathToState(new LazyPathImpl(link))),
  theirs: (link: string): NavigatorState | undefined => getStateFromPath(link, config),
};

/**
 * Lists the screens that a navigation state shows, from the outermost to the innermost, each with its number of
 * parameters.
 */
function outline(state?: NavigatorState): string {
  const route = state?.routes.at(state.index ?? -1);
  return route ? `${route.name}(${Object.keys(route.params ?? {}).length}) ${outline(route.state)}` : "";
}

function time(read: (link: string) => unknown): number {
  const start = performance.now();
  for (let round = 0; round < 50; round++) {
    for (const link of LINKS) {
      read(link);
    }
  }
  return performance.now() - start;
}

/** Compares how fast the app and React Navigation turn the same links into the same navigation state. */
export async function run(): Promise<Result[]> {
  for (const link of LINKS) {
    const [ours, theirs] = [outline(readers.ours(link)), outline(readers.theirs(link))];
    if (ours !== theirs) {
      throw new Error(`"${link}" opens ${ours}in the app, but ${theirs}in React Navigation`);
    }
  }
  const ratios: number[] = [];
  for (let round = 0; round < 120; round++) {
    // Measure both within milliseconds of each other, so that other programs on this machine slow them down equally.
    const oursFirst = round % 2 ? time(readers.ours) : undefined;
    const theirs = time(readers.theirs);
    ratios.push((oursFirst ?? time(readers.ours)) / theirs);
  }
  const warmUp = 20;
  return [
    {
      name: "navigation: turning a link into the phone's navigation state, compared to React Navigation",
      ratio: median(ratios.slice(warmUp)),
      limit: 1,
    },
  ];
}
