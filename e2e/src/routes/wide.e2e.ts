/*
 * Registers the flow of `testEveryRoute` for the wide layout.
 */
import { runInLayout } from "../harness";
import { testEveryRoute } from "./testEveryRoute";

runInLayout("wide", testEveryRoute);
