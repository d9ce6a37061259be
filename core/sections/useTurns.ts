import {useEffect, useReducer} from 'react'
import {patient} from '@/platform/pace'

/** Milliseconds that a section waits for those above it. Requests give up earlier by themselves. */
const PATIENCE = patient(8000)

interface Turns {
  /** Whether it is known what each section shows. */
  readonly settled: readonly boolean[]
  readonly shown: readonly boolean[]
  readonly isTimeUp: boolean
}

/** A section is settled, time is up for those above the others, or people come to the page. */
export type TurnsEvent = number | 'timeIsUp' | 'visit'

export const firstTurns = (count: number): Turns => ({settled: Array(count).fill(false), shown: Array(count).fill(false), isTimeUp: false})

export function nextTurns({settled, shown, isTimeUp}: Turns, event: TurnsEvent): Turns {
  if (event === 'visit') return {settled, shown: settled, isTimeUp: false}
  const now = settled.map((isSettled, section) => isSettled || section === event)
  const isUp = isTimeUp || event === 'timeIsUp'
  const last = shown.lastIndexOf(true)
  const firstOpen = isUp || !now.includes(false) ? now.length : now.indexOf(false)
  return {
    settled: now,
    isTimeUp: isUp,
    shown: now.map((isSettled, section) => shown[section] || (isSettled && section > last && section < firstOpen)),
  }
}

/**
 * Lets sections show from top to bottom, each once it is known what stands above it: nothing is pushed down under anybody's eyes. One that
 * comes later than those below it has its place when people come to the page again.
 */
export function useTurns(count: number, isWatched: boolean) {
  const [{settled, shown}, tell] = useReducer(nextTurns, count, firstTurns)
  const isHeldUp = settled.some((isSettled, section) => isSettled && !shown[section])
  useEffect(() => {
    if (isWatched) tell('visit')
  }, [isWatched])
  useEffect(() => {
    if (!isHeldUp) return
    const timer = setTimeout(() => tell('timeIsUp'), PATIENCE)
    return () => clearTimeout(timer)
  }, [isHeldUp])
  return {shown, settle: tell as (section: number) => void, isWaiting: settled.lastIndexOf(false) > shown.lastIndexOf(true)}
}
