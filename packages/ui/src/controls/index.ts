export {
  Pressable,
  type PressableProps,
  RefreshControl,
  ScrollView,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
  useSize,
} from "common/views";
export * from "./Button";
export * from "./CollapsableContainer";
export * from "./DeviceIcon";
export * from "./Heading";
export * from "./IconRing";
export * from "./InfoBlock";
export * from "./Input";
export * from "./ListItem";
export * from "./LiveRegion";
export * from "./logos";
export * from "./Markdown";
export * from "./ModalContainer";
export * from "./MoneyText";
export * from "./OrangeShapeBackground";
export * from "./Qr";
export * from "./RefreshControl";
export * from "./Skeleton";
export * from "./Spinner";
export * from "./Switch";
export * from "./selection";
export * from "./transactions";
