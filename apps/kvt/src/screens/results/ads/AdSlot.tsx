import {Suspense, use} from 'react'
import {type ImageStyle, Text, View} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {unbroken} from '@/design-system/text/unbroken'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {inAppBrowser} from '@/platform/in-app-browser'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import type {AdItem} from './withAds'

const t = textsFrom({sponsored: 'Sponsored'})

/** Takes room only once there is an advertisement, and asks for it when the reader comes near: nobody waits for one. */
export const AdSlot = ({item}: {item: AdItem}) => (
  <Suspense>
    <Ad item={item} />
  </Suspense>
)

function Ad({item}: {item: AdItem}) {
  const styles = useStyles()
  const ad = use(item.load())
  if (!ad) return null
  const open = () => void inAppBrowser.open(webLink(ad.CTAURL))
  return (
    <View style={styles.card}>
      <PlatformPressable role="link" style={styles.frame} onPress={open}>
        {ad.propertyImageURL ? <Image source={ad.propertyImageURL} contentFit="cover" style={styles.picture as ImageStyle} /> : null}
        <View style={styles.texts}>
          <View style={styles.from}>
            {ad.logoURL ? <Image source={ad.logoURL} contentFit="contain" style={styles.logo as ImageStyle} /> : null}
            <Text style={styles.sponsored}>{t('sponsored')}</Text>
          </View>
          <Text style={styles.description} numberOfLines={3}>
            {unbroken(ad.description)}
          </Text>
          <Text style={styles.action}>{ad.CTAText}</Text>
        </View>
      </PlatformPressable>
    </View>
  )
}

const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  card: {paddingHorizontal: spacing('x4'), paddingBottom: spacing('x8')},
  frame: {overflow: 'hidden', borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')},
  picture: {aspectRatio: 7 / 3},
  texts: {gap: spacing('x2'), padding: spacing('x3')},
  from: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  logo: {width: 56, height: 28},
  sponsored: {...typography('caption/xs'), color: color('text/active/secondary')},
  description: {...typography('body/s'), color: color('text/active/primary')},
  action: {...typography('label/s'), color: color('text/focus/primary')},
}))
