import { inLayout } from "../harness";
import { testFirstMonth } from "./testFirstMonth";

inLayout("wide", testFirstMonth);
