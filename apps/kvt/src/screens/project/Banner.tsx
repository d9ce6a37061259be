import {type ImageStyle, StyleSheet, View} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {useVandra} from '@/design-system/theme/useVandra'
import {inAppBrowser} from '@/platform/in-app-browser'
import {Image} from '@kvt/kit/Image'
import type {Project} from './Project'

/** What the developer announces, as a picture that leads to a page of theirs. */
export function Banner({banner}: Pick<Project, 'banner'>) {
  const {color, spacing, borderRadius} = useVandra()
  const link = webLink(banner?.link)
  if (!banner?.imageUrl || !banner.title || !link) return null
  return (
    <View style={{paddingHorizontal: spacing('x4'), paddingBottom: spacing('x5')}}>
      <PlatformPressable
        role="link"
        aria-label={banner.title}
        style={[styles.frame, {borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')}]}
        onPress={() => void inAppBrowser.open(link).catch(() => {})}
      >
        <Image source={banner.imageUrl} contentFit="contain" style={StyleSheet.absoluteFill as ImageStyle} />
      </PlatformPressable>
    </View>
  )
}

const styles = StyleSheet.create({frame: {width: '100%', maxWidth: 350, aspectRatio: 3, alignSelf: 'center', overflow: 'hidden'}})
