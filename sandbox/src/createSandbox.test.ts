import { expect, it } from "vitest";
import { WebSocket } from "ws";
import { createSandbox } from "./createSandbox";
import { signIn, TestClient } from "./testing";

it("serves a client in the same process and one on the network alike", async () => {
  const sandbox = createSandbox();
  const { url, wsUrl } = await sandbox.listen();
  const near = await signIn(sandbox);

  const socket = new WebSocket(wsUrl);
  await new Promise((resolve) => socket.addEventListener("open", resolve));
  const far = new TestClient((frame) => socket.send(frame));
  socket.onmessage = ({ data }) => far.receive(String(data));
  const { access_token } = await (await fetch(`${url}dev/v1/tokens?account=user-1&device_id=phone-2`)).json();
  await far.call("accounts.auth", { token: access_token });

  expect(await far.call("wallets.list", {})).toEqual(await near.call("wallets.list", {}));
  await sandbox.close();
  await expect(fetch(url)).rejects.toThrow();
});
