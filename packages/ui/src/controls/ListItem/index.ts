export { ItemCol, ItemTitle, ItemTouchable, ItemTouchableWithLabel } from "./items";
export { ListItemWithUnderline } from "./ListItemWithUnderline";
export { FullSeparator, Separator } from "./Separator";
export { TouchableListItem } from "./TouchableListItem";
export { type TouchableListItemProps, TouchableListItemVariant } from "./TouchableListItemProps";
