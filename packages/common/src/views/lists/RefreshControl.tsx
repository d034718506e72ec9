export { RefreshControl } from "react-native-gesture-handler";
