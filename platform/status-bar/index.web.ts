import type {Ground} from './types'

export type * from './types'

/** On phones the browser's own bar takes the colour, until the answer is called. */
export function standOn({color}: Ground) {
  const bar = document.querySelector<HTMLMetaElement>('meta[name=theme-color]')
  const before = bar?.content
  bar?.setAttribute('content', color)
  return () => bar?.setAttribute('content', before!)
}
