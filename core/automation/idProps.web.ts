import type {TestIdProps} from './injectViewId'

// A browser has test ids of their own: labels stay what screen readers say.
export const idProps = (id: string): TestIdProps => ({testID: id})

export const groupProps = idProps
