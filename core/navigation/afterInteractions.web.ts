import {whenIdle} from '@/platform/idle'

/** Runs a task once nothing slides or fades any more and the browser has time. */
export function afterInteractions(task: () => void) {
  const transitions = document.getAnimations().filter(animation => animation instanceof CSSTransition)
  void Promise.allSettled(transitions.map(transition => transition.finished)).then(() => whenIdle(task))
}
