/*
 * Holds the flow that `phone.e2e.ts` and `wide.e2e.ts` each register for their own layout. Any
 * fault from `visitRoutes` fails it.
 */
import { expect } from "vitest";
import { flow } from "../harness";
import { visitRoutes } from "./visitRoutes";

export function testEveryRoute(): void {
  flow(
    "every route opens its screen, and the back button closes that screen",
    { timeout: 600_000, tags: ["main"] },
    async ({ twoFaUser, layout, server }) => {
      expect(await visitRoutes(twoFaUser, layout, server)).toEqual([]);
    },
  );
}
