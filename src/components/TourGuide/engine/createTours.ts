import { createListeners, createWatched } from '@/platform/listeners';
import { getFirstStep, getLastStep, getNextStep, getPrevStep } from './steps';
import type { TourGuideStep } from './types';

/** What one tour tells: its start, each change of its step (nothing at the end), and its end. */
const createEmitter = () => ({
  start: createListeners(),
  stepChange: createListeners<[step?: TourGuideStep]>(),
  stop: createListeners(),
});

type TourGuideEmitter = ReturnType<typeof createEmitter>;

export const DEFAULT_TOUR_KEY = '_default';
/** A tour may start while its screen is still being built: it is tried again with each frame. */
const START_RETRY_LIMIT = 120;

interface Tour {
  steps: Map<string, TourGuideStep>;
  currentStep?: TourGuideStep;
}

/** The current tour, as the overlay draws it. */
interface ShownTour {
  tourKey: string;
  /** Absent while the tour does not run. */
  currentStep?: TourGuideStep;
  isFirstStep: boolean;
  isLastStep: boolean;
}

/**
 * Every tour of the app. Zones come and go with each redraw of their screens, so they are kept outside
 * of what is drawn: only a change of the shown step reaches the overlay, and nothing the app below.
 */
export function createTours() {
  const tours = new Map<string, Tour>();
  const emitters = new Map<string, TourGuideEmitter>([[DEFAULT_TOUR_KEY, createEmitter()]]);
  const shown = createWatched<ShownTour>({
    tourKey: DEFAULT_TOUR_KEY,
    isFirstStep: false,
    isLastStep: false,
  });
  let startRetries = 0;

  function getTour(tourKey: string): Tour {
    const known = tours.get(tourKey);
    if (known) return known;
    const tour: Tour = { steps: new Map() };
    tours.set(tourKey, tour);
    return tour;
  }

  function show(tourKey = shown.get().tourKey) {
    const { steps, currentStep } = getTour(tourKey);
    shown.set({
      tourKey,
      currentStep,
      isFirstStep: currentStep?.order === getFirstStep(steps)?.order,
      isLastStep: currentStep?.order === getLastStep(steps)?.order,
    });
  }

  function setCurrentStep(tourKey: string, step: TourGuideStep | undefined) {
    getTour(tourKey).currentStep = step;
    emitters.get(tourKey)?.stepChange.tell(step);
    show();
  }

  function start(tourKey: string, stepName?: string) {
    if (startRetries > START_RETRY_LIMIT) {
      startRetries = 0;
      return;
    }
    const { steps } = getTour(tourKey);
    const step = stepName === undefined ? getFirstStep(steps) : steps.get(stepName);
    if (!step) {
      startRetries += 1;
      requestAnimationFrame(() => start(tourKey, stepName));
      return;
    }
    emitters.get(tourKey)?.start.tell();
    setCurrentStep(tourKey, step);
    startRetries = 0;
  }

  const stop = () => setCurrentStep(shown.get().tourKey, undefined);

  /** Zones can go while the tour is shown; without a next one it ends. */
  function next() {
    const { tourKey, currentStep } = shown.get();
    setCurrentStep(tourKey, currentStep && getNextStep(getTour(tourKey).steps, currentStep));
  }

  function prev() {
    const { tourKey, currentStep } = shown.get();
    const step = currentStep && getPrevStep(getTour(tourKey).steps, currentStep);
    if (step) setCurrentStep(tourKey, step);
  }

  return {
    shown,
    next,
    prev,
    /** What the zones and the controllers below the provider work with. */
    operations: {
      registerStep(tourKey: string, step: TourGuideStep) {
        getTour(tourKey).steps.set(step.name, step);
        if (!emitters.has(tourKey)) emitters.set(tourKey, createEmitter());
      },
      unregisterStep(tourKey: string, stepName: string) {
        getTour(tourKey).steps.delete(stepName);
      },
      canStart: (tourKey = DEFAULT_TOUR_KEY) => getTour(tourKey).steps.size > 0,
      getCurrentStep: (tourKey: string) => getTour(tourKey).currentStep,
      getEventEmitter: () => emitters,
      setTourKey: show,
      start,
      /** Ends the tour that is shown, whoever asks. */
      stop,
    },
  };
}

export type Tours = ReturnType<typeof createTours>;
