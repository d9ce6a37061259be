import {useEffect, useState} from 'react'
import {Load} from './Load'

/** Left out where there is but one thing to ask for. */
type Asked<Query> = undefined extends Query ? [query?: Query] : [query: Query]

/**
 * What a page shows of one thing, asked for as the page opens. `query` is an id or the like: another one is another question.
 *
 *   const agent = useLoad(queryAgent, listerId)
 *   <Loaded load={agent} … />
 */
export function useLoad<Query, Answer>(request: (query: Query, signal: AbortSignal) => Promise<Answer>, ...[query]: Asked<Query>) {
  const [load] = useState(() => new Load(({asked}: {asked: Query}, {signal}) => request(asked, signal)))
  useEffect(() => {
    void load.start({asked: query as Query})
    return () => load.reset()
  }, [load, query])
  return load
}
