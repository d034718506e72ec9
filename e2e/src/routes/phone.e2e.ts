import { inLayout } from "../harness";
import { testEveryRoute } from "./testEveryRoute";

inLayout("phone", testEveryRoute);
