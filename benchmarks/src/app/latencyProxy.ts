import { type AddressInfo, connect, createServer, type Socket } from "node:net";

/** Forwards all data after a delay. The data stays in order as long as the delay isn't reduced. */
function forward(from: Socket, to: Socket, getDelay: () => number): void {
  from.on("data", (data) => setTimeout(() => to.writable && to.write(data), getDelay()));
  from.on("end", () => setTimeout(() => to.end(), getDelay()));
  from.on("error", () => to.destroy());
}

/**
 * Creates a proxy that makes a local server seem far away. `setDelay` sets how many milliseconds data takes in each
 * direction.
 */
export async function createLatencyProxy(url: string) {
  let delay = 0;
  const getDelay = () => delay;
  const port = Number(new URL(url).port);
  const server = createServer((client) => {
    const target = connect(port, "127.0.0.1");
    forward(client.setNoDelay(), target, getDelay);
    forward(target.setNoDelay(), client, getDelay);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    setDelay(milliseconds: number) {
      delay = milliseconds;
    },
    close: () => server.close(),
  };
}
