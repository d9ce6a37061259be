import {useEffect, useEffectEvent} from 'react'
import {linking} from '@/platform/linking'
import type {FollowedAdProps} from './types'

/** A page can't see where a frame is led, so the advertisement has a tab to itself. */
export function FollowedAd({address, onLoadingChange}: FollowedAdProps) {
  const end = useEffectEvent(() => onLoadingChange(false))
  useEffect(() => {
    void linking.openURL(address).catch(() => {})
    end()
  }, [address])
  return null
}
