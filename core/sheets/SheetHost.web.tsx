import type {ReactNode} from 'react'

/** A browser draws each sheet over the page by itself. */
export const SheetHost = ({children}: {children?: ReactNode}) => children
