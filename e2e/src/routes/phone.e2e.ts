import { inLayout } from "../harness";
import { tryEveryRoute } from "./tryEveryRoute";

inLayout("phone", tryEveryRoute);
