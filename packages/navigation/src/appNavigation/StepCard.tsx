import { type RouteProp, useRoute } from "@react-navigation/native";
import {
  type Route,
  type RouteKind,
  type RouteKindOf,
  type RouteParams,
  type WideCard,
  type WideCardName,
  wideCards,
} from "core";
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useRef,
  useState,
} from "react";
import { InitialFocusContext, useFocusOnArrival } from "ui";
import { LgProfileCardContainer, ListCardContainer } from "ui/cards";
import { OpenedByLink } from "./useIsOpenedByLink";

/** What draws each step of a card. One that is missing doesn't compile. */
export type StepViews<Card extends WideCardName> = {
  readonly [Kind in RouteKindOf<Card>]: ComponentType<RouteParams<Kind>>;
};

export interface CurrentStep {
  card: WideCard;
  /** Nothing where the steps begin. */
  kind?: RouteKind;
  params: Record<string, unknown>;
}

const CurrentStepContext = createContext<CurrentStep | undefined>(undefined);

/** The card around a view. On the phone there is none. */
export function useCurrentStep(): CurrentStep | undefined {
  return useContext(CurrentStepContext);
}

interface Props<Card extends WideCardName> {
  card: Card;
  steps: StepViews<Card>;
  /** Where the steps begin. */
  First: ComponentType;
  /** The parameter whose change makes it another step: what was typed for one wallet is not for another. */
  id?: string;
  /** Stands around the step. */
  children?: (view: ReactNode, kind?: RouteKind) => ReactNode;
}

/** A card of a wide page. Its step stands in the page's route, so that links and other layouts know it. */
export function StepCard<Card extends WideCardName>({ card, steps, First, id = "", children }: Props<Card>) {
  const { path, params } = useRoute<RouteProp<Record<string, Record<string, Route> | undefined>>>();
  const step = params?.[wideCards[card].step];
  const shown = useMemo<CurrentStep>(
    () => ({ card: wideCards[card], kind: step?.kind, params: { ...step?.params, ...step?.state } }),
    [card, step],
  );
  const [linkedStep] = useState(path === undefined ? undefined : step);
  const key = `${shown.kind} ${shown.params[id]}`;
  const [firstKey] = useState(key);
  const hasMoved = useRef(false);
  hasMoved.current ||= key !== firstKey;
  const views: Partial<Record<RouteKind, ComponentType<never>>> = steps;
  const View = (step && views[step.kind]) as ComponentType<object> | undefined;
  const view = (
    <CurrentStepContext value={shown}>
      <OpenedByLink value={step !== undefined && step === linkedStep}>
        <Step key={key} isNew={hasMoved.current}>
          {View ? <View {...shown.params} /> : <First />}
        </Step>
      </OpenedByLink>
    </CurrentStepContext>
  );
  return children ? children(view, shown.kind) : view;
}

/** The focus goes along to a step that comes while the card is there. */
function Step({ isNew, children }: { isNew: boolean; children: ReactNode }) {
  const outer = useContext(InitialFocusContext);
  const own = useFocusOnArrival(isNew);
  return <InitialFocusContext value={isNew ? own : outer}>{children}</InitialFocusContext>;
}

interface SettingsCardProps<Card extends WideCardName> extends Omit<Props<Card>, "children"> {
  /** The steps that scroll by themselves. */
  lists?: readonly RouteKind[];
}

/** The same with the frame of the settings. */
export function SettingsCard<Card extends WideCardName>({ lists = [], ...card }: SettingsCardProps<Card>) {
  return (
    <StepCard {...card}>
      {(view, kind) => {
        const isList = kind !== undefined && lists.includes(kind);
        return isList ? (
          <ListCardContainer>{view}</ListCardContainer>
        ) : (
          <LgProfileCardContainer>{view}</LgProfileCardContainer>
        );
      }}
    </StepCard>
  );
}
