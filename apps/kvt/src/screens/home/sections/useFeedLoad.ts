import {reaction} from 'mobx'
import {use, useEffect, useState} from 'react'
import {Load} from '@/core/loading/Load'
import {FeedContext} from '../Feed'

/** What a section shows, loaded with the page: at first, when it is pulled down, and when there is a connection again. */
export function useFeedLoad<Answer>(request: (signal: AbortSignal) => Promise<Answer>, onSettled: () => void) {
  const feed = use(FeedContext)
  const [load] = useState(() => new Load((_: void, {signal}) => request(signal)))
  useEffect(
    () =>
      reaction(
        () => load.failure === 'offline',
        isOffline => isOffline && feed.onOffline(),
      ),
    [load, feed],
  )
  useEffect(() => {
    void load.start().then(onSettled)
    return feed.join(load.again)
  }, [load, feed, onSettled])
  return load
}
