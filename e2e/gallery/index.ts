import "../../app/src/platform/provideDevice";
import { configureLibraries } from "common";
import { registerRootComponent } from "expo";
import { Gallery } from "./src/Gallery";

configureLibraries();
registerRootComponent(Gallery);
