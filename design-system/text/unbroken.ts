import type {ReactNode} from 'react'

/** A currency that stands off its number; where a text is put together, the number may be the next piece. */
const BLANK = /(S\$|RM|฿) (?=\d|$)/g

/** Keeps each sum of money in one line with its currency. */
export function unbroken(text: ReactNode): ReactNode {
  if (typeof text === 'string') return text.replace(BLANK, '$1\u00a0')
  return Array.isArray(text) ? text.map(unbroken) : text
}
