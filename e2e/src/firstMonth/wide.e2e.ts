/*
 * Runs the steps of `testFirstMonth` in the wide layout only.
 */
import { runInLayout } from "../harness";
import { testFirstMonth } from "./testFirstMonth";

runInLayout("wide", testFirstMonth);
