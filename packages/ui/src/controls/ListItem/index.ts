export * from "./items";
export * from "./ListItemWithUnderline";
export * from "./Separator";
export * from "./TouchableListItem";
export { type TouchableListItemProps, TouchableListItemVariant } from "./TouchableListItemProps";
