/*
 * Renders the log exporter hook in a test root and calls its copy, save and share actions twice:
 * first with device features that work, then with ones that fail. The fake file system and the
 * list of alerts record what each round did, so the order of the calls matters.
 */
import { provideDeviceFeatures } from "common";
import { render } from "common/testing";
import { RootContext } from "common/views";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";
import { type LogExporterActions, useLogExporter } from ".";

it("confirms that the log was copied or saved, and reports if copying, saving or sharing it has failed", async () => {
  let isBroken = false;
  const saved: string[] = [];
  provideDeviceFeatures({
    files: {
      cacheDirectory: "",
      documentDirectory: "",
      // Only `save` matters to this test. The other file functions are stubs that complete the
      // interface.
      readBase64: async () => "",
      getSize: async () => 0,
      delete: () => {},
      save: async (_content, fileName, mimeType) => {
        if (isBroken) {
          throw new Error("full");
        }
        saved.push(fileName, mimeType);
      },
    },
  });
  const { root, device } = await createTestRoot();
  const rendered: LogExporterActions[] = [];
  function Reader() {
    rendered.push(useLogExporter());
    return null;
  }
  const reader = () => (
    <RootContext value={root}>
      <Reader />
    </RootContext>
  );
  // The second render uses the same root, so the memoized actions must be the same object.
  render(reader()).rerender(reader());
  const [actions, sameActions] = rendered;
  expect(sameActions).toBe(actions);

  await actions?.copyLog();
  await actions?.saveLog();
  await actions?.shareLog();
  // Three actions give two alerts, because a successful share shows none.
  expect(device.alerts).toEqual(["Success", "Success"]);
  expect(saved).toEqual(["12.00.00__15.01_Logs.txt", "text/plain"]);
  // The fake `save` reads this flag on each call, so the actions obtained earlier now fail too.
  isBroken = true;
  device.sharing.shareFile = () => Promise.reject(new Error("full"));
  provideDeviceFeatures({
    clipboard: { read: async () => "", write: () => Promise.reject(new Error("denied")) },
  });
  await actions?.copyLog();
  await actions?.saveLog();
  await actions?.shareLog();
  // Skips the two success alerts of the first round.
  expect(device.alerts.slice(2)).toEqual(["Log exporter error", "Log exporter error", "Share log error"]);
});
