import { inLayout } from "../harness";
import { testEveryRoute } from "./testEveryRoute";

inLayout("wide", testEveryRoute);
