import {whenIdle} from '@/platform/idle'
import {paced} from '@/platform/pace'

/** No transition of ours takes longer. One in a row that was scrolled out of sight stands still and never ends. */
const LONGEST_MS = paced(1000)

/** Runs a task once nothing slides or fades any more and the browser has time. */
export function afterInteractions(task: () => void) {
  const transitions = document.getAnimations().filter(animation => animation instanceof CSSTransition)
  const ended = Promise.allSettled(transitions.map(transition => transition.finished))
  const late = new Promise(resolve => setTimeout(resolve, LONGEST_MS))
  void Promise.race([ended, late]).then(() => whenIdle(task))
}
