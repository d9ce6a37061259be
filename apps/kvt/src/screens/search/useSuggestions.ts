import {useEffect, useState} from 'react'
import {Load} from '@/core/loading/Load'
import {useReconnected} from '@/core/loading/useReconnected'
import {fetchSuggestions, type Question, type SuggestionItem} from './fetchSuggestions'

/** Nobody is asked before the typing has paused for so many milliseconds. */
export const PAUSE = 300

/** What the typed text may mean, for an observer. The last answer stays until there is a newer one, so that several places can be picked from it. */
export function useSuggestions({text, channel, only}: Question) {
  const [items, setItems] = useState<SuggestionItem[]>()
  // Said until there is an answer, so that it doesn't come and go while someone types.
  const [wasFailing, setFailing] = useState(false)
  const [load] = useState(() => {
    const take = (found: SuggestionItem[]) => {
      setItems(found)
      setFailing(false)
    }
    return new Load(fetchSuggestions, take)
  })
  useEffect(() => {
    if (!text.trim()) return
    const pause = setTimeout(() => void load.start({text, channel, only}), PAUSE)
    return () => {
      clearTimeout(pause)
      // What still comes is no answer to the text that is there now.
      load.reset()
    }
  }, [load, text, channel, only])
  const hasFailed = text.trim() !== '' && (wasFailing || load.failure !== undefined)
  if (hasFailed !== wasFailing) setFailing(hasFailed)
  useReconnected(hasFailed, () => void load.again())
  return {items, hasFailed, forget: () => setItems(undefined)}
}
