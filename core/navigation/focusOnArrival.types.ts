import type {RefObject} from 'react'

/** Gives a field the focus and brings up the keyboard. Who leaves before calls it off. */
export type FocusOnArrival = (field: RefObject<{focus(): void} | null>) => (() => void) | undefined
