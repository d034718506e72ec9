/*
 * Hands the shared month scenario to the harness for the phone layout.
 */
import { inLayout } from "../harness";
import { liveAMonth } from "./liveAMonth";

inLayout("phone", liveAMonth);
