/*
 * Registers one flow through `inEachLayout` that visits the routes and passes only if
 * `visitRoutes` returns no faults.
 */
import { expect } from "vitest";
import { flow, inEachLayout } from "./harness";
import { visitRoutes } from "./routes/visitRoutes";

inEachLayout(() => {
  flow(
    "every route leads to its screen, and back",
    { timeout: 600_000, tags: ["main"] },
    async ({ twoFaUser, layout, server }) => {
      expect(await visitRoutes(twoFaUser, layout, server)).toEqual([]);
    },
  );
});
