export { TutorialProvider, useStepTutorial } from "./TutorialProvider";
export { TutorialView } from "./TutorialView";
export { useSetTutorialStep } from "./useSetTutorialStep";
