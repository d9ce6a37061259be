import {useEffect, useState} from 'react'

type Arrival<Value> = {value: Value} | {error: unknown}

/**
 * What a promise brings, or what is there already. A failure is thrown, for the boundary around.
 * React's own `use` holds back for up to a third of a second what it has waited for.
 */
export function useArrival<Value>(coming: Promise<Value> | Value): Value | undefined {
  const [last, setLast] = useState<Arrival<Value> & {coming: unknown}>()
  useEffect(() => {
    if (!(coming instanceof Promise)) return
    let isAwaited = true
    const arrive = (arrival: Arrival<Value>) => isAwaited && setLast({...arrival, coming})
    coming.then(
      value => arrive({value}),
      error => arrive({error}),
    )
    return () => {
      isAwaited = false
    }
  }, [coming])
  if (!(coming instanceof Promise)) return coming
  if (last?.coming !== coming) return undefined
  if ('error' in last) throw last.error
  return last.value
}
