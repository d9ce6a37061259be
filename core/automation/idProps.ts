import type {TestIdProps} from './injectViewId'

// The tools that drive a phone find a view by its label.
export const idProps = (id: string): TestIdProps => ({testID: id, accessible: true, accessibilityLabel: id})
