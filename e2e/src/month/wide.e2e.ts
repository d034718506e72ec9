/*
 * Hands the shared month scenario to the harness for the wide layout.
 */
import { inLayout } from "../harness";
import { liveAMonth } from "./liveAMonth";

inLayout("wide", liveAMonth);
