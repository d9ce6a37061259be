import type {ReactNode} from 'react'

/** A browser hands out gestures by itself. */
export const GestureRoot = ({children}: {children?: ReactNode}) => children
