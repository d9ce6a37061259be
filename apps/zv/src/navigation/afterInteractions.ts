/** Runs a task once nothing moves any more: animations keep the script from being idle. */
export const afterInteractions = (task: () => void) => void requestIdleCallback(task, {timeout: 1000})
