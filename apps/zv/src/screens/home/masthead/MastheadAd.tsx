/*
 * Chooses between two ways to fill the masthead. With a template the app draws the picture from
 * the load it shares with the showcase further down; without one a banner view does its own
 * loading. Until either has something, the picture underneath stays visible.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {BannerAdView} from '@/platform/ads/BannerAdView'
import {buildConfig} from '@/platform/build-config'
import {Picture} from '@/platform/picture'
import {MASTHEAD_AD} from '@zv/base/ads/adUnits'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AdComponent} from '../../ads/AdComponent'
import {useMastheadAd} from './useMastheadAd'

/** Lies over the app's own picture as soon as there is one. */
export function MastheadAd() {
  const {adUnitId, templateId} = MASTHEAD_AD[buildConfig.COUNTRY]
  if (!adUnitId) return null
  // Two components, so that the shared load is asked for only where there is a template.
  return templateId ? <TakeOver /> : <PlainBanner />
}

const TakeOver = observer(function TakeOver() {
  const {takeOverAdd} = useAutomationTest().homeScreen
  const {ad} = useMastheadAd()
  // Nothing is drawn while the load runs, or if it brings no picture.
  if (!ad?.MastheadImage) return null
  return (
    <AdComponent id={takeOverAdd} ad={ad} part="logo" style={StyleSheet.absoluteFill}>
      <Picture source={ad.MastheadImage} priority="low" transition={1000} style={StyleSheet.absoluteFill} />
    </AdComponent>
  )
})

function PlainBanner() {
  const {t} = useLocale()
  const {urlService} = useStore()
  // The ground hides the app's picture around a banner smaller than the frame, so it may appear
  // only with a loaded banner and goes again when a load fails.
  const [isLoaded, setLoaded] = useState(false)
  // Takes the template id out, so that the banner view gets just the other settings of the ad
  // unit.
  const {templateId: _, ...place} = MASTHEAD_AD[buildConfig.COUNTRY]
  return (
    <View style={[styles.banner, isLoaded && styles.ground]}>
      <BannerAdView
        {...place}
        env={urlService.data.environment ?? 'Production'}
        aria-label={t('advertisement')}
        onAdLoaded={() => setLoaded(true)}
        onAdFailedToLoad={() => setLoaded(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  ground: {backgroundColor: '#FFF1ED'},
})
