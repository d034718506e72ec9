/*
 * Registers the flow of `testEveryRoute` for the phone layout.
 */
import { runInLayout } from "../harness";
import { testEveryRoute } from "./testEveryRoute";

runInLayout("phone", testEveryRoute);
