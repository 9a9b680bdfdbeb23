import { useEffect, useState } from 'react';
import type { ImageSource } from '../../primitives/imageUrl';
import { isFactorTv } from '../../runtime/flags';
import {
  SPLASH_PROMISE_STATE,
  SPLASH_SCREEN_STATES,
  type SplashState,
  type TaskState,
} from './states';

export interface StaticSplashConfig {
  logo?: ImageSource;
  background?: ImageSource;
}

export interface SplashInputs {
  /** Shortest time on screen, in milliseconds. */
  minTime?: number;
  /** After this time the splash counts as loading, in milliseconds. */
  maxTime?: number;
  /** The start-up task. */
  promise?: Promise<unknown>;
  staticSplashConfig?: StaticSplashConfig;
  /** Both override what the view model works out. */
  state?: SplashState;
  splashAnimationDuration?: number;
}

const DEFAULT_MAX_TIME = isFactorTv ? 4000 : 3000;
/** Logo in, rest, and out again share the time on screen. */
const ANIMATION_PARTS = 3;

const NO_TASK: Promise<unknown> = Promise.resolve();

/** True once `milliseconds` have passed since the first draw; later changes of the time don't count. */
function useHasPassed(milliseconds: number): boolean {
  const [duration] = useState(milliseconds);
  const [hasPassed, setPassed] = useState(duration <= 0);
  useEffect(() => {
    if (duration <= 0) {
      return;
    }
    const timer = setTimeout(() => setPassed(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return hasPassed;
}

function useTaskState(promise: Promise<unknown>): TaskState {
  const [taskState, setTaskState] = useState<TaskState>(SPLASH_PROMISE_STATE.INITIAL);
  useEffect(() => {
    let isCurrent = true;
    const settle = (state: TaskState) => {
      if (isCurrent) {
        setTaskState(state);
      }
    };
    promise.then(
      () => settle(SPLASH_PROMISE_STATE.RESOLVED),
      (reason) => {
        settle(SPLASH_PROMISE_STATE.REJECTED);
        // The splash has no message for the viewer; the platform's report of unhandled failures gets it.
        throw new Error('The start-up task failed', { cause: reason });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [promise]);
  return taskState;
}

function stateOf(
  taskState: TaskState,
  hasMinTimePassed: boolean,
  hasMaxTimePassed: boolean,
): SplashState {
  if (taskState === SPLASH_PROMISE_STATE.RESOLVED && hasMinTimePassed) {
    return SPLASH_SCREEN_STATES.FINISHED;
  }
  if (taskState === SPLASH_PROMISE_STATE.REJECTED) {
    return SPLASH_SCREEN_STATES.ERROR;
  }
  return hasMaxTimePassed ? SPLASH_SCREEN_STATES.LOADING : SPLASH_SCREEN_STATES.SPLASH;
}

export function useSplashViewModel(inputs: SplashInputs) {
  const { minTime = 0, maxTime = DEFAULT_MAX_TIME, promise = NO_TASK } = inputs;
  if (maxTime < minTime) {
    throw new Error('maxTime cannot be less than minTime');
  }
  const hasMinTimePassed = useHasPassed(minTime);
  const hasMaxTimePassed = useHasPassed(maxTime);
  const taskState = useTaskState(promise);

  return {
    ...inputs,
    state: inputs.state ?? stateOf(taskState, hasMinTimePassed, hasMaxTimePassed),
    splashAnimationDuration: inputs.splashAnimationDuration ?? minTime / ANIMATION_PARTS,
  };
}
