import {observer} from 'mobx-react-lite'
import {StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Picture} from '@/platform/picture'
import {AdComponent} from '../../ads/AdComponent'
import {useMastheadAd} from './useMastheadAd'

/** Fades in over the app's own picture. */
export const MastheadAd = observer(function MastheadAd() {
  const {takeOverAdd} = useAutomationTest().homeScreen
  const {ad} = useMastheadAd()
  if (!ad?.MastheadImage) return null
  return (
    <AdComponent id={takeOverAdd} ad={ad} part="logo" style={StyleSheet.absoluteFill}>
      <Picture source={ad.MastheadImage} priority="low" transition={1000} style={StyleSheet.absoluteFill} />
    </AdComponent>
  )
})
