import {whenIdle} from '@/platform/idle'

/** Runs a task once nothing moves any more: animations keep the script from being idle. */
export const afterInteractions = (task: () => void) => whenIdle(task)
