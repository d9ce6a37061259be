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
  return {timestamp: midnight + days * DAY + ((id * 7919) % DAY)}
}

const STEP = 600

/** The time so many days ago, in steps of ten minutes so that answers stay the same for a while. */
export const timeBefore = ({now}: Answering, days: number): {timestamp: number} => ({
  timestamp: Math.floor((now.getTime() / 1000 - days * DAY) / STEP) * STEP,
})
