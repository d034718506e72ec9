import { type RouteProp, useRoute } from "@react-navigation/native";
import type { FocusedParams, Route } from "core";
import { observer } from "mobx-react-lite";
import { Fragment, type ReactNode, useState } from "react";
import { LgProfileCardContainer, ListCardContainer } from "ui/cards";
import { OpenedByLink } from "../../../helpers";

/** The parameter of the wide settings page that holds what a card shows. */
export type CardKey = "focusedTwoFa" | "focusedPin" | "focusedSessions";

interface Props {
  card: CardKey;
  /** The steps that scroll by themselves. */
  lists?: readonly Route["kind"][];
  /** Draws a step, and the first view of the card where there is none. */
  children: (step?: Route) => ReactNode;
}

/** A card of the wide settings page. Its step stands in the page's route, so that links and other layouts know it. */
export const SecurityCard = observer(function SecurityCard({ card, lists, children }: Props) {
  const { path, params } = useRoute<RouteProp<{ ListSecuritySettings: FocusedParams | undefined }>>();
  const step = params?.[card];
  const [linkedStep] = useState(path === undefined ? undefined : step);
  const Frame = step && lists?.includes(step.kind) ? ListCardContainer : LgProfileCardContainer;
  return (
    <Frame>
      <OpenedByLink value={step !== undefined && step === linkedStep}>
        <Fragment key={step?.kind}>{children(step)}</Fragment>
      </OpenedByLink>
    </Frame>
  );
});
