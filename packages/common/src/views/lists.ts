export { RefreshControl, ScrollView, SectionList } from "react-native";
export { SafeAreaView } from "react-native-safe-area-context";
