import {useEffect, useReducer} from 'react'

/** Milliseconds that the sections below wait for one. */
const PATIENCE = 4000

interface Turns {
  readonly settled: readonly boolean[]
  /** They took too long. */
  readonly late: readonly boolean[]
}

/** A section is settled, time is up for all others, or people come to the page. */
type Event = number | 'timeIsUp' | 'visit'

function next({settled, late}: Turns, event: Event): Turns {
  if (event === 'visit') return {settled, late: settled.map(() => false)}
  if (event === 'timeIsUp') return {settled, late: settled.map(isSettled => !isSettled)}
  return {settled: settled.map((isSettled, section) => isSettled || section === event), late}
}

/**
 * Lets sections show from top to bottom, each once it is known what stands above it: nothing is pushed down under anybody's eyes. One that
 * takes too long has its place when people come to the page again.
 */
export function useTurns(count: number, isWatched: boolean) {
  const [{settled, late}, tell] = useReducer(next, {settled: Array(count).fill(false), late: Array(count).fill(false)})
  useEffect(() => {
    if (!isWatched) return
    tell('visit')
    const timer = setTimeout(() => tell('timeIsUp'), PATIENCE)
    return () => clearTimeout(timer)
  }, [isWatched])

  const open = settled.findIndex((isSettled, section) => !isSettled && !late[section])
  const isWaiting = isWatched && open >= 0
  return {
    settle: tell as (section: number) => void,
    isShown: (section: number) => !late[section] && (open < 0 || section < open),
    isWaiting,
  }
}
