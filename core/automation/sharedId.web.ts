import type {TestIdProps} from './injectViewId'

/** A browser has no use for the label. */
export function sharedId(testID?: string): TestIdProps {
  return {testID}
}
