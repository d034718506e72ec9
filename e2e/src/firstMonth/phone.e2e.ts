import { inLayout } from "../harness";
import { testFirstMonth } from "./testFirstMonth";

inLayout("phone", testFirstMonth);
