/*
 * Runs two setup imports for their side effects, then starts the app.
 */
import "react-native-gesture-handler";
import "./src/platform/provideDeviceFeatures";
import { bootstrap } from "./src/bootstrap";

bootstrap();
