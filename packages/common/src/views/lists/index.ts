export { ScrollView, SectionList } from "react-native";
export { SafeAreaView } from "react-native-safe-area-context";
export { RefreshControl } from "./RefreshControl";
