import {useState} from 'react'

/** How a page of a card shows its still picture. Nothing where there is none, or it can't be had. */
export function usePagePicture(source?: string, isNext?: boolean) {
  const [missing, setMissing] = useState<string>()
  // As it was at first: phones load a picture again when its priority changes.
  const [priority] = useState(isNext ? ('low' as const) : undefined)
  if (!source || source === missing) return undefined
  const onError = () => setMissing(source)
  return {source, priority, onError, contentFit: 'cover', cachePolicy: 'memory-disk', transition: 150} as const
}
