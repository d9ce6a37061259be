import type {TestIdProps} from './injectViewId'

// The tools that drive a phone find a view by its label.
export const idProps = (id: string): TestIdProps => ({...groupProps(id), accessible: true})

/** Under both names of the label: of a view that has both, phones take the newer. */
export const groupProps = (id: string): TestIdProps => ({testID: id, accessibilityLabel: id, 'aria-label': id})
