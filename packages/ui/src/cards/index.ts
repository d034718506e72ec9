export { CardHeader } from "./CardHeader";
export { HelpButton } from "./HelpButton";
export {
  BodyTag,
  CARD_INSET,
  CardButtonTag,
  CardRow,
  ClickableIcon,
  ClickableTag,
  DeleteIpActionContainer,
  DeleteIpText,
  Divider,
  FramedRows,
  HeaderTag,
  HeaderTitleTag,
  InfoTextTag,
  LabelTag,
  LgProfileCardContainer,
  ListCardContainer,
  Row,
  StepText,
  Tag,
  TagContainer,
} from "./useCardStyles";
