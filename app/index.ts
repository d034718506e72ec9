import "react-native-gesture-handler";
import "./src/platform/provideDevice";
import { bootstrap } from "./src/bootstrap";

bootstrap();
