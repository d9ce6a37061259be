import type {Locale} from '../data/texts.ts'

/** What an answer depends on besides the data. */
export interface Answering {
  /** Address under which the caller reached the sandbox; pictures are served there too. */
  origin: string
  locale: Locale
  now: Date
}

const DAY = 86400

/** Seconds since 1970, so many days from now, at an hour that belongs to the id. */
export function dayFrom({now}: Answering, days: number, id: number): {timestamp: number} {
  const midnight = Math.floor(now.getTime() / 1000 / DAY) * DAY
  const timestamp = midnight + days * DAY + ((id * 7919) % DAY)
  return {timestamp: days === 0 ? Math.min(timestamp, Math.floor(now.getTime() / 1000) - 600) : timestamp}
}
