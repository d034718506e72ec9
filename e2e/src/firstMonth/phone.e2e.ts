/*
 * Runs the steps of `testFirstMonth` in the phone layout only.
 */
import { runInLayout } from "../harness";
import { testFirstMonth } from "./testFirstMonth";

runInLayout("phone", testFirstMonth);
