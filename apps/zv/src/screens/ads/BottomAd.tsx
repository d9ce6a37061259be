import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {Platform, StyleSheet} from 'react-native'
import {operatorSettings} from '@/core/config/operatorSettings'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {Load} from '@/core/loading/Load'
import {succeededOr} from '@/core/network/Result'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {type AdRequest, adServer} from '@/platform/ads'
import {buildConfig} from '@/platform/build-config'
import {Picture} from '@/platform/picture'
import type {AD_UNIT_ID} from '@zv/base/ads/adUnits'
import {useStore} from '@zv/base/hooks/useStore'
import {AdComponent} from './AdComponent'

interface BottomAdProps {
  units: typeof AD_UNIT_ID
  customTarget?: AdRequest['customTarget']
}

/** An advertisement below the last result, in markets that sell the place. */
export function BottomAd({units, customTarget}: BottomAdProps) {
  const adUnitId = units[buildConfig.COUNTRY][Platform.OS === 'ios' ? 'ios' : 'android']
  return adUnitId ? <Banner adUnitId={adUnitId} customTarget={customTarget} /> : null
}

const Banner = observer(function Banner(place: Pick<AdRequest, 'adUnitId' | 'customTarget'>) {
  const styles = useStyles()
  const {urlService} = useStore()
  const [load] = useState(
    () =>
      new Load(() =>
        adServer.loadMastheadImage({
          ...place,
          templateId: operatorSettings.mastheadTemplateId,
          env: urlService.data.environment ?? 'Production',
        }),
      ),
  )
  useEffect(() => void afterFirstScreen().then(() => load.start()), [load])
  const ad = succeededOr(load.result, undefined)
  if (!ad?.Image) return null
  return (
    <AdComponent ad={ad} part="image" style={styles.frame}>
      <Picture source={ad.Image} transition={300} style={StyleSheet.absoluteFill} />
    </AdComponent>
  )
})

const useStyles = themedStyles(({color}) => ({
  frame: {aspectRatio: 2, margin: 16, overflow: 'hidden', borderRadius: 16, backgroundColor: color('fill/neutral/primary')},
}))
