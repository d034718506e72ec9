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

/** Maps each step of a card to its view. If a view is missing, the code doesn't compile. */
export type StepViews<Card extends WideCardName> = {
  readonly [Kind in RouteKindOf<Card>]: ComponentType<RouteParams<Kind>>;
};

export interface CurrentStep {
  card: WideCard;
  /** `undefined` while the card shows its first view. */
  kind?: RouteKind;
  params: Record<string, unknown>;
}

const CurrentStepContext = createContext<CurrentStep | undefined>(undefined);

/**
 * Returns the current step of the card that contains this component, or `undefined` outside cards. The phone has no
 * cards.
 */
export function useCurrentStep(): CurrentStep | undefined {
  return useContext(CurrentStepContext);
}

const CardStatesContext = createContext<Map<string, unknown> | undefined>(undefined);

/**
 * Returns a state that all steps of a `StepCard` share. For example, a list looks the same as before when the user
 * returns to it from a form. On the phone, each screen has its own state.
 */
export function useCardState<State>(name: string, create: () => State): State {
  const states = useContext(CardStatesContext);
  const [state] = useState(() => {
    const shared = (states?.get(name) as State | undefined) ?? create();
    states?.set(name, shared);
    return shared;
  });
  return state;
}

interface Props<Card extends WideCardName> {
  card: Card;
  steps: StepViews<Card>;
  /** The view that the card shows while no step is open. */
  First: ComponentType;
  /**
   * The name of the parameter that identifies what a step is about, such as "walletId". When its value changes, the
   * step starts over, so that nothing typed for one wallet is used for another.
   */
  id?: string;
  /** Renders the card itself, with the current step inside. */
  children?: (view: ReactNode, kind?: RouteKind) => ReactNode;
}

/**
 * A card on a page of the wide layout. It shows one step at a time. On the phone, each step is a screen of its own. The
 * page's route names the current step, so that links can open the step, and so that it stays open when the layout
 * changes.
 */
export function StepCard<Card extends WideCardName>({ card, steps, First, id = "", children }: Props<Card>) {
  const { params } = useRoute<RouteProp<Record<string, Record<string, Route> | undefined>>>();
  const step = params?.[wideCards[card].step];
  const shown = useMemo<CurrentStep>(
    () => ({ card: wideCards[card], kind: step?.kind, params: { ...step?.params, ...step?.state } }),
    [card, step],
  );
  const key = `${shown.kind} ${shown.params[id]}`;
  const [firstKey] = useState(key);
  const [states] = useState(() => new Map<string, unknown>());
  const hasMoved = useRef(false);
  hasMoved.current ||= key !== firstKey;
  const views: Partial<Record<RouteKind, ComponentType<never>>> = steps;
  const View = (step && views[step.kind]) as ComponentType<object> | undefined;
  const view = (
    <CurrentStepContext value={shown}>
      <CardStatesContext value={states}>
        <Step key={key} isNew={hasMoved.current}>
          {View ? <View {...shown.params} /> : <First />}
        </Step>
      </CardStatesContext>
    </CurrentStepContext>
  );
  return children ? children(view, shown.kind) : view;
}

/** Moves the focus to a step that replaces another one in the same card. */
function Step({ isNew, children }: { isNew: boolean; children: ReactNode }) {
  const outer = useContext(InitialFocusContext);
  const own = useFocusOnArrival(isNew);
  return <InitialFocusContext value={isNew ? own : outer}>{children}</InitialFocusContext>;
}

interface SettingsCardProps<Card extends WideCardName> extends Omit<Props<Card>, "children"> {
  /** The steps that contain a list. In these steps, only the list scrolls, not the whole card. */
  lists?: readonly RouteKind[];
}

/** A `StepCard` with the usual frame of a settings card. */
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
