export { CardHeader } from "./CardHeader";
export {
  BodyTag,
  CardButtonTag,
  ClickableIcon,
  ClickableTag,
  DeleteIpActionContainer,
  DeleteIpText,
  Divider,
  HeaderTag,
  HeaderTitleTag,
  InfoTextTag,
  LabelTag,
  LgProfileCardContainer,
  Row,
  StepText,
  Tag,
  TagContainer,
} from "./useCardStyles";
