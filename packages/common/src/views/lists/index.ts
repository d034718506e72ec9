export { FlatList, ScrollView } from "react-native-gesture-handler";
export { RefreshControl } from "./RefreshControl";
export { SafeAreaView } from "./SafeAreaView";
export { SectionList } from "./SectionList";
