import {observer} from 'mobx-react-lite'
import {StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Picture} from '@/platform/picture'
import {sectionTexts} from '../sections/texts/sectionTexts'
import {AdComponent} from './AdComponent'
import {useMastheadAd} from './useMastheadAd'

export async function loadMastheadAd() {
  await sectionTexts.load()
  return MastheadAd
}

/** Fades in over the app's own picture. */
const MastheadAd = observer(function MastheadAd() {
  const {takeOverAdd} = useAutomationTest().homeScreen
  const {ad} = useMastheadAd()
  if (!ad?.MastheadImage) return null
  return (
    <AdComponent id={takeOverAdd} ad={ad} part="logo" style={StyleSheet.absoluteFill}>
      <Picture source={ad.MastheadImage} priority="low" transition={1000} style={StyleSheet.absoluteFill} />
    </AdComponent>
  )
})
