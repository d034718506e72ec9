export { CardHeader } from "./CardHeader";
export { HelpButton } from "./HelpButton";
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
<<<<<<< HEAD
  ListCardContainer,
=======
  LgProfileListContainer,
>>>>>>> 9a2d40f (The wide profile shows how far the identity verification is, and asks for name and address)
  Row,
  StepText,
  Tag,
  TagContainer,
} from "./useCardStyles";
