/*
 * Registers the gallery as root component, once dates and numbers are configured.
 */
import "../../app/src/platform/provideDeviceFeatures";
import { configureDatesAndNumbers } from "common";
import { registerRootComponent } from "expo";
import { Gallery } from "./src/Gallery";

configureDatesAndNumbers();
registerRootComponent(Gallery);
