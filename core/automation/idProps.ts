import type {TestIdProps} from './injectViewId'

// The tools that drive a phone find a view by its label.
export const idProps = (id: string): TestIdProps => ({...groupProps(id), accessible: true})

export const groupProps = (id: string): TestIdProps => ({testID: id, accessibilityLabel: id})
