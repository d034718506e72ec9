/*
 * Renders the hook in a small observer component and records what it returns on each render. This
 * shows both how the interval changes and that the actions stay the same functions.
 */
import { render } from "common/testing";
import { RootContext } from "common/views";
import { observer } from "mobx-react-lite";
import { act } from "react";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";
import { useSendTelegramOtp } from ".";

it("requests a one-time code, and returns how long the user has to wait for another one", async () => {
  const { root, server, signIn } = await createTestRoot();
  server.account({ account: "demo2fa", patch: { telegram_uid: "1" } });
  await signIn("demo2fa");
  const rendered: ReturnType<typeof useSendTelegramOtp>[] = [];
  const Reader = observer(function Reader() {
    rendered.push(useSendTelegramOtp());
    return null;
  });
  render(
    <RootContext value={root}>
      <Reader />
    </RootContext>,
  );
  await act(async () => void (await rendered[0]?.sendOtp()));
  expect(server.calls().at(-1)?.params).toEqual({ check_throttle: true });
  act(() => rendered[0]?.resetInterval());
  // The values belong to three renders: the first one, the one after the code was requested, and
  // the one after the reset.
  expect(rendered.map(({ interval }) => interval)).toEqual([0, 60, 0]);
  expect(rendered[2]?.sendOtp).toBe(rendered[0]?.sendOtp);
});
