import "../../app/src/platform/provideDeviceFeatures";
import { configureLibraries } from "common";
import { registerRootComponent } from "expo";
import { Gallery } from "./src/Gallery";

configureLibraries();
registerRootComponent(Gallery);
