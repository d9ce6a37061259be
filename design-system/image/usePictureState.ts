import {useState} from 'react'
import type {PictureSource} from '@/platform/picture'

/** What is known of a picture. Each address starts anew, so rows of a list can be used again. */
export function usePictureState<State>(source: PictureSource, start: State) {
  const address = typeof source === 'object' ? source?.uri : source
  const [known, setKnown] = useState({address, state: start})
  if (known.address !== address) setKnown({address, state: start})
  const enter = (state: State) => setKnown({address, state})
  return [known.state, enter] as const
}
