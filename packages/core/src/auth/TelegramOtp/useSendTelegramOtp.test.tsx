import { draw } from "common/testing";
import { RootContext } from "common/views";
import { observer } from "mobx-react-lite";
import { act } from "react";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";
import { useSendTelegramOtp } from ".";

it("asks for a code and tells how long to wait for the next", async () => {
  const { root, server, signIn } = await createTestRoot();
  server.account({ account: "demo2fa", patch: { telegram_uid: "1" } });
  await signIn("demo2fa");
  const drawn: ReturnType<typeof useSendTelegramOtp>[] = [];
  const Reader = observer(function Reader() {
    drawn.push(useSendTelegramOtp());
    return null;
  });
  draw(
    <RootContext value={root}>
      <Reader />
    </RootContext>,
  );
  await act(async () => void (await drawn[0]?.sendOtp(null, { forceChannel: true })));
  expect(server.calls().at(-1)?.params).toEqual({ force_channel: true, check_throttle: true });
  act(() => drawn[0]?.resetInterval());
  expect(drawn.map(({ interval }) => interval)).toEqual([0, 60, 0]);
  expect(drawn[2]?.sendOtp).toBe(drawn[0]?.sendOtp);
});
