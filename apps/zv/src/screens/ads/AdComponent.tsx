import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {captureException} from '@/core/report/captureException'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {type AdPart, adServer, type NativeAd} from '@/platform/ads'
import {useLocale} from '@zv/base/hooks/useLocale'
import {FillScreenPreloader} from '@zv/kit/basics/preloader/FillScreenPreloader'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {useDeeplink} from '../links/useDeeplink'

interface AdComponentProps {
  id?: string
  ad: NativeAd
  part: AdPart
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A part of an advertisement. The ad server counts the tap and knows where it leads. */
export function AdComponent({id, ad, part, style, children}: AdComponentProps) {
  const {t} = useLocale()
  const {followLink, isFollowing} = useDeeplink()
  async function open() {
    try {
      await followLink(await adServer.performClick(ad.index, part))
    } catch (error) {
      captureException(error)
    }
  }
  return (
    <Touchable
      id={id}
      withThrottle
      activeOpacity={0.9}
      accessibilityRole="link"
      aria-label={`${t('advertisement')}: ${ad.Headline ?? ''}`}
      style={style}
      onPress={() => void open()}
    >
      {children}
      <FillScreenPreloader isVisible={isFollowing} />
      {part === 'headline' ? null : (
        <BadgeSmall color="lightNeutral" style={styles.mark}>
          <BadgeSmall.Text>{t('advertisement')}</BadgeSmall.Text>
        </BadgeSmall>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({mark: {position: 'absolute', top: 12, right: 12}})
