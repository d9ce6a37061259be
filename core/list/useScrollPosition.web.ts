import {useState} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'

type Follower = (offset: number) => void

export class FollowedPosition implements ScrollPosition {
  value = 0
  private readonly followers = new Set<Follower>()

  set(offset: number) {
    this.value = offset
    for (const follow of this.followers) follow(offset)
  }

  follow(follower: Follower) {
    this.followers.add(follower)
    return () => void this.followers.delete(follower)
  }
}

export const useScrollPosition = (): ScrollPosition => useState(() => new FollowedPosition())[0]
