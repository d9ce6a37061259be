import {useEffect, useState} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'
import {startOf, turnOf} from './turnOf'
import type {FollowedPosition} from './useScrollPosition.web'

/** Whether somebody reads on, down a list. Another list begins afresh. */
export function useIsGoingDown(position: ScrollPosition, list = ''): boolean {
  const [listRead, setListRead] = useState<string>()
  useEffect(() => {
    let last = startOf(position.value)
    return (position as FollowedPosition).follow(offset => {
      last = turnOf(last, offset)
      setListRead(last.isDown ? list : undefined)
    })
  }, [position, list])
  return listRead === list
}
