import type {ReactNode} from 'react'

/** Labels from listing data may carry stray spaces, which would push a badge's text off its centre. */
export const formatLabel = (label: ReactNode) => (typeof label === 'string' ? label.trim() : label)
