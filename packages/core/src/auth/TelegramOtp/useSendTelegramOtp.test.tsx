import { RootContext } from "common/views";
import { observer } from "mobx-react-lite";
import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../../testing";
import { useSendTelegramOtp } from ".";

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

it("asks for a code and tells how long to wait for the next", async () => {
  const { root, server, signIn } = await createTestRoot();
  server.account({ account: "demo2fa", patch: { telegram_uid: "1" } });
  await signIn("demo2fa");
  const drawn: ReturnType<typeof useSendTelegramOtp>[] = [];
  const Reader = observer(function Reader() {
    drawn.push(useSendTelegramOtp());
    return null;
  });
  act(() =>
    createRoot(document.createElement("div")).render(
      <RootContext value={root}>
        <Reader />
      </RootContext>,
    ),
  );
  await act(async () => void (await drawn[0]?.sendOtp(null, { forceChannel: true })));
  expect(server.calls().at(-1)?.params).toEqual({ force_channel: true, check_throttle: true });
  act(() => drawn[0]?.resetInterval());
  expect(drawn.map(({ interval }) => interval)).toEqual([0, 60, 0]);
  expect(drawn[2]?.sendOtp).toBe(drawn[0]?.sendOtp);
});
