/*
 * Draws the headline and second picture of the advertisement whose first picture fills the
 * masthead. Both places read the same load from the store, so they show parts of one
 * advertisement.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import type {SectionProps} from '@/core/sections/SectionProps'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Picture} from '@/platform/picture'
import {AdComponent} from '../../ads/AdComponent'
import {useMastheadAd} from './useMastheadAd'

/** The rest of the advertisement at the top. */
export const ShowcaseBanner = observer(function ShowcaseBanner({onSettled}: SectionProps) {
  const styles = useStyles()
  const {financeAddTitle, financeAddButton} = useAutomationTest().homeScreen
  const {ad, isLoaded} = useMastheadAd()
  // Waits for the load before settling, and stands before the early return so that the section
  // also settles when it has nothing to draw.
  useEffect(() => {
    if (isLoaded) onSettled()
  }, [isLoaded, onSettled])
  // Headline and picture come together or not at all. A market without a template has no
  // advertisement here, as its load gives undefined.
  if (!ad?.Headline || !ad.Image) return null
  return (
    <View style={styles.section}>
      <AdComponent id={financeAddTitle} ad={ad} part="headline">
        <Text numberOfLines={2} typography="label/l">
          {ad.Headline}
        </Text>
      </AdComponent>
      <AdComponent id={financeAddButton} ad={ad} part="image" style={styles.frame}>
        <Picture source={ad.Image} transition={300} style={StyleSheet.absoluteFill} />
      </AdComponent>
    </View>
  )
})

const useStyles = themedStyles(({color}) => ({
  section: {gap: 12, marginTop: 32, paddingHorizontal: 16},
  frame: {aspectRatio: 0.9, maxHeight: 420, overflow: 'hidden', borderRadius: 24, backgroundColor: color('fill/neutral/primary')},
}))
