import {useEffect, useState} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'
import type {FollowedPosition} from './useScrollPosition.web'

/** Whether something is scrolled further than `limit`; it is drawn again only when that changes. */
export function useIsPast(position: ScrollPosition, limit: number): boolean {
  const [isPast, setPast] = useState(false)
  useEffect(() => (position as FollowedPosition).follow(offset => setPast(offset > limit)), [position, limit])
  return isPast
}
