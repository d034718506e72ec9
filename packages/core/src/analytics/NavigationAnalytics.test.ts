/*
 * Compares the page events that reach a test server with the screens that were shown. The first
 * test follows one session through pages, a covering sign-in screen and routes with secrets. The
 * second checks single routes whose params contain personal text.
 */
import { LazyPathImpl } from "common";
import { expect, it } from "vitest";
import { type Route, RouteKind } from "../navigation/routeModel";
import { createTestRoot } from "../testing";

it("reports which screens were open and for how long, without including any secrets", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  const show = (...routes: Route[]) =>
    root.navigationContainerState.setState(routes.map((route) => ({ route })));
  const showSignIn = (name?: string) =>
    root.authStackNavigation.setAuthStackRoute(name ? { routes: [{ name }] } : undefined);
  const wallets: Route = { kind: RouteKind.LIST_WALLETS_ROUTE };

  show(wallets);
  await tick(1000);
  // The same page again adds no event and doesn't restart the clock, so the time spent on "/" is
  // still 1000 once "AskPin" covers it.
  show(wallets);
  showSignIn("AskPin");
  await tick(2000);
  // Stays unreported while "AskPin" is open. It is reported when that screen closes, with "AskPin"
  // as its `from` and without params.
  show(wallets, { kind: RouteKind.PROMPT_NEW_PIN_ROUTE, params: { oldPin: "1234", load: true } });
  showSignIn();
  await tick(3000);
  // The secret is in the route's own params and also inside this nested path. Only "2faSecret" may
  // remain of the path.
  const onTwoFaEnabled = new LazyPathImpl("2faSecret?c=JBFHX9CSUMMI2IFV");
  show({
    kind: RouteKind.PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE,
    params: { secret: "JBFHX9CSUMMI2IFV", onTwoFaEnabled },
  });
  // No time passes before this change, so the previous screen is left after 0 ms.
  show({ kind: RouteKind.PROMPT_NEW_PIN_ROUTE, params: { oldPin: "1234", load: true } });

  // Events wait in the queue until the user is signed in.
  await signIn("empty");
  await tick(0);
  const events = server.calls("events.create").map(({ params }) => params);
  const host = root.configuration.values.tovrinWalletRestApiUrl;
  const open = (url: string, meta?: object) => ({
    type: "page_open",
    meta: { domain: "navigation", url, host, ...meta },
  });
  const leave = (url: string, time_spend: number) => ({
    type: "page_leave",
    meta: { domain: "navigation", url, time_spend, host },
  });
  const enableUrl = "enable2fa?onEnabled=2faSecret";
  // Looks at the last nine only, because other events, such as the theme's, come earlier.
  expect(events.slice(-9)).toEqual([
    open("/"),
    leave("/", 1000),
    open("AskPin", { from: "/" }),
    leave("AskPin", 2000),
    open("updatePin", { from: "AskPin" }),
    leave("updatePin", 3000),
    open(enableUrl, { from: "updatePin", params: { onTwoFaEnabled: "2faSecret" } }),
    leave(enableUrl, 0),
    open("updatePin", { from: enableUrl, params: { load: true } }),
  ]);
});

// "LEAK" marks the fields that must not be reported. The remaining ones are expected in the url.
it.each<[Route, string]>([
  [
    {
      kind: RouteKind.PROMPT_UPDATE_IP_ROUTE,
      params: { id: "7", ip: "LEAK", name: "LEAK", type: "white" },
    },
    "updateIp?id=7&type=white",
  ],
  [
    {
      kind: RouteKind.PROMPT_COMMENT_TO_SEND_ROUTE,
      params: {
        walletId: "7",
        addressTo: "1Abc",
        amount: "1",
        comment: "LEAK",
        currency: "BTC",
        addressNetwork: "btc",
        addressCurrency: "BTC",
      },
    },
    "commentToSend/7?ato=1Abc&sum=1&ccc=BTC&net=btc&ac=BTC",
  ],
])("omits personal text from the usage event for the route %o", async (route, url) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  root.navigationContainerState.setState([{ route }]);
  await tick(0);
  const [event] = server.calls("events.create").slice(-1);
  expect(event).toMatchObject({ params: { type: "page_open", meta: { url } } });
  // Searches the whole event, so that the text can't hide in `params` either.
  expect(JSON.stringify(event)).not.toContain("LEAK");
});
