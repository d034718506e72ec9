/*
 * Opens the simulated pages of outside services the way a browser would, by passing their
 * addresses to the sandbox's own fetch. The tests follow a purchase, a provider's sign-in and
 * Telegram's login through to the data that comes back. They also check which web origins and
 * hosts get an answer at all.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { decodeJwt } from "../domain/jwt";
import { signIn } from "../testing";

const HERE = "http://localhost:8081";

it("returns a link to a payment page where users can buy coins for their wallet", async () => {
  const sandbox = createSandbox();
  const client = await signIn(sandbox, "demo");
  const wallet = sandbox.control.wallets({ account: "demo" }).find(({ currency }) => currency === "USDT");
  const { address = "", network = "" } = wallet?.addresses[0] ?? {};
  const order = { currency: "USDT", provider: "moonpay", address, network, amount: "100" } as const;
  const { link } = await client.call("wallets.deposit.create_link", order);
  // The payment page is already filled in with the wallet's address from the order.
  expect(await (await sandbox.fetch(link)).text()).toContain(`value="${address}"`);
  const body = new URLSearchParams({ address, amount: "100" });
  expect((await sandbox.fetch(link, { method: "POST", body })).status).toBe(200);
  // Posting the form completes the purchase, and the connected client hears of it through a single
  // balance event.
  expect(await client.takeEvents()).toEqual(["wallet_balance_update"]);

  // An amount of 1 is below the minimum of 20. The error names both limits, as strings.
  await expect(client.call("wallets.deposit.create_link", { ...order, amount: "1" })).rejects.toMatchObject({
    code: 7006,
    data: { min_coin: "20", max_coin: "10000" },
  });
  const [bitcoin] = sandbox.control.wallets({ account: "demo" });
  // Spread after `order`, these fields replace currency, network and address, while provider and
  // amount stay the same. The refusal has a code of its own, 7004, and not the 7006 of a wrong
  // amount.
  const inactive = {
    currency: "BTC",
    network: "bitcoin:main",
    address: bitcoin?.addresses[0]?.address ?? "",
  };
  await expect(client.call("wallets.deposit.create_link", { ...order, ...inactive })).rejects.toMatchObject({
    code: 7004,
  });
});

it("returns an ID token only to the app and to pages on this computer", async () => {
  const sandbox = createSandbox();
  // Redirects aren't followed, so the test can read the `location` header. The ampersand in the
  // default state would cut it short if the redirect didn't encode it.
  const open = (query: Record<string, string>) =>
    sandbox.fetch(`http://sandbox/sign-in/google?${new URLSearchParams({ state: "s&1", ...query })}`, {
      redirect: "manual",
    });
  // The app is reached through its own URL scheme, and the token comes back in the fragment.
  const back = await open({ redirect_uri: "com.tovrinwallet:/oauth", identity: "demo" });
  const [address, fragment] = (back.headers.get("location") ?? "").split("#");
  const answer = new URLSearchParams(fragment);
  expect([address, answer.get("state")]).toEqual(["com.tovrinwallet:/oauth", "s&1"]);
  expect(decodeJwt(answer.get("id_token") ?? "")).toMatchObject({ sub: "demo", email: "demo@example.com" });

  // Would close an attribute and start a tag if the page inserted it without escaping.
  const markup = '"><b>';
  const popup = await (await open({ origin: HERE, identity: "demo", state: markup })).text();
  expect(popup).toContain(`data-origin="${HERE}"`);
  expect(popup).not.toContain(markup);
  // The empty case names no receiver at all. `localhost.example.com` only starts like a local
  // address and is a different host.
  const strangers: Record<string, string>[] = [
    {},
    { redirect_uri: "https://example.com/" },
    { redirect_uri: "http://localhost.example.com/" },
    { redirect_uri: "javascript:alert(1)" },
    { origin: "https://example.com" },
  ];
  for (const query of strangers) {
    expect((await open({ ...query, identity: "demo" })).status).toBe(400);
  }
});

it("lets only web pages on this computer use the API and the control commands", async () => {
  const sandbox = createSandbox();
  const ask = (path: string, origin: string) =>
    sandbox.fetch(`http://sandbox/${path}`, { headers: { origin } });
  expect((await ask("api/v1/news?lang=en", HERE)).headers.get("access-control-allow-origin")).toBe(HERE);
  // The request is still made, but without this header a browser keeps the answer from the foreign
  // page. Control commands are stricter, as the last line shows: they refuse such an origin with
  // status 400.
  const foreign = await ask("api/v1/news?lang=en", "https://example.com");
  expect(foreign.headers.get("access-control-allow-origin")).toBeNull();
  expect((await ask("dev/v1/wallets?account=demo", HERE)).status).toBe(200);
  expect((await ask("dev/v1/wallets?account=demo", "https://example.com")).status).toBe(400);
});

// Without an origin header, the host in the request's own URL decides. `localhost` and the two IP
// addresses get an answer here, and the domain name doesn't.
it.each([
  ["answers", "localhost", 200],
  ["answers", "10.0.2.2", 200],
  ["answers", "[2001:db8::1]", 200],
  ["rejects", "example.com", 400],
])("%s control commands sent to %s without an origin header", async (_, host, status) => {
  const answer = await createSandbox().fetch(`http://${host}:8787/dev/v1/wallets?account=demo`);
  expect(answer.status).toBe(status);
});

it("simulates Telegram's login and the chat with the bot", async () => {
  const sandbox = createSandbox();
  const client = await signIn(sandbox, "demo2fa");
  const open = (path: string, body?: URLSearchParams) =>
    sandbox.fetch(`http://localhost/dev/v1/telegram/${path}`, {
      redirect: "manual",
      ...(body && { method: "POST", body }),
    });
  const back = await open(`auth?return_to=${HERE}&name=Ann`);
  // Splits at the name of the fragment's parameter, which leaves the return address on one side
  // and the encoded result on the other.
  const [address, result = ""] = (back.headers.get("location") ?? "").split("#tgAuthResult=");
  expect(address).toBe(HERE);
  expect((await open("auth?return_to=https://example.com&name=Ann")).status).toBe(400);
  // An Android emulator reaches its host computer at this address. It isn't a loopback address,
  // but it's the one the sandbox itself was called at, and so it's accepted as a target.
  const emulator = "http://10.0.2.2:8787";
  const inEmulator = `${emulator}/dev/v1/telegram/auth?return_to=${emulator}&name=Ann`;
  expect((await sandbox.fetch(inEmulator, { redirect: "manual" })).status).toBe(302);
  // The fragment holds JSON in base64url. The link method takes the decoded JSON text.
  const auth_result = Buffer.from(result, "base64url").toString();
  await client.call("accounts.telegram.link", { auth_result });
  const { code } = sandbox.control.code({ account: "demo2fa" });
  // Choosing Telegram as the channel takes a valid code itself, so the current one is fetched
  // first.
  await client.call("accounts.totp.set", { code, utc_2fa: new Date().toISOString(), channel: "telegram" });

  const send = () => client.call("accounts.totp.channels.send_code", {});
  // The call succeeds even though the message can't be delivered yet; the failure is reported in
  // the message's entry. Once the chat is started through the bot page, the same call has no
  // error.
  expect((await send()).messages[0]?.error).toBeDefined();
  await open("bot", new URLSearchParams({ account: "demo2fa", bot: "started" }));
  expect((await send()).messages[0]?.error).toBeUndefined();
  // The page shows the sent code, and it's the same one that the control command returns.
  expect(await (await open("bot")).text()).toContain(sandbox.control.code({ account: "demo2fa" }).code);
});
