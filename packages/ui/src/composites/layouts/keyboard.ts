export {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  KeyboardProvider,
} from "react-native-keyboard-controller";
