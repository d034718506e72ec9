/*
 * Registers, when called, a flow that visits the routes and compares the faults with an empty
 * list.
 */
import { expect } from "vitest";
import { flow } from "../harness";
import { visitRoutes } from "./visitRoutes";

export function tryEveryRoute(): void {
  flow(
    "every route leads to its screen, and back",
    { timeout: 600_000, tags: ["main"] },
    async ({ twoFaUser, layout, server }) => {
      expect(await visitRoutes(twoFaUser, layout, server)).toEqual([]);
    },
  );
}
