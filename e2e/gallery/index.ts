import "../../app/src/platform/provideDevice";
import { configureBigNumber, extendDayjs } from "common";
import { registerRootComponent } from "expo";
import { Gallery } from "./src/Gallery";

extendDayjs();
configureBigNumber();
registerRootComponent(Gallery);
