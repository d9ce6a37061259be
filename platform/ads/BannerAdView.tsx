import {useEffect, useEffectEvent, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {linking} from '@/platform/linking'
import {Picture} from '@/platform/picture'
import {adServer} from './index'
import type {Banner, BannerRequest} from './types'

interface BannerAdViewProps extends BannerRequest {
  'aria-label': string
  onAdLoaded: () => void
  onAdFailedToLoad: () => void
}

/** A plain banner. The ad server alone says what it shows, and where it leads. */
export function BannerAdView({adUnitId, width, height, env, onAdLoaded, onAdFailedToLoad, ...props}: BannerAdViewProps) {
  const [banner, setBanner] = useState<Banner>()
  const take = useEffectEvent((answer?: Banner) => {
    setBanner(answer)
    if (!answer) onAdFailedToLoad()
  })
  useEffect(() => {
    let isGone = false
    const settle = (answer?: Banner) => isGone || take(answer)
    adServer.loadBanner({adUnitId, width, height, env}).then(settle, () => settle())
    return () => void (isGone = true)
  }, [adUnitId, width, height, env])
  if (!banner) return null
  function fail() {
    setBanner(undefined)
    onAdFailedToLoad()
  }
  return (
    <Pressable role="link" {...props} style={{width, height}} onPress={() => void linking.openURL(banner.link).catch(() => {})}>
      <Picture source={banner.picture} style={StyleSheet.absoluteFill} onLoad={onAdLoaded} onError={fail} />
    </Pressable>
  )
}
