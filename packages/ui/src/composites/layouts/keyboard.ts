export {
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from "react-native-keyboard-controller";
export { KeyboardSpace } from "./KeyboardSpace";
