import { type AddressInfo, connect, createServer, type Socket } from "node:net";

/** Passes on all that comes, in order, after a while. */
function pass(from: Socket, to: Socket, getDelay: () => number): void {
  from.on("data", (data) => setTimeout(() => to.writable && to.write(data), getDelay()));
  from.on("end", () => setTimeout(() => to.end(), getDelay()));
  from.on("error", () => to.destroy());
}

/** A way to a server of this machine as if it were elsewhere: `setDelay` says how many milliseconds it takes each way. */
export async function createLatencyProxy(url: string) {
  let delay = 0;
  const getDelay = () => delay;
  const port = Number(new URL(url).port);
  const server = createServer((client) => {
    const target = connect(port, "127.0.0.1");
    pass(client.setNoDelay(), target, getDelay);
    pass(target.setNoDelay(), client, getDelay);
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
