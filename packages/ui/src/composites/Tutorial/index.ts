export { TutorialProvider, useStepTutorial } from "./TutorialProvider";
export { TutorialView } from "./TutorialView";
export { useTutorialStep } from "./useTutorialStep";
