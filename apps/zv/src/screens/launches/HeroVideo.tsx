/*
 * Shows a new project as a card: its film on top, and below that a tag, the logo, the name, the
 * address and a price. The listing supplies all of it, and without the address of a film nothing
 * is drawn. Focus of the screen decides whether the film runs, and the first start of the film
 * removes the still picture that covers it until then.
 */
import {useIsFocused} from '@react-navigation/native'
import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {transformListingTitle} from '@/core/text/masking'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {SilentVideo} from '@/platform/video'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {ProjectPrice} from '@zv/listing-card/facts/ProjectPrice'
import {PromotedTag} from '@zv/listing-card/labels/PromotedTag'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface HeroVideoProps {
  id?: string
  listing: ListingRecord
  onPress?: () => void
}

/** A new project with its film, which plays as long as somebody can see it. */
export function HeroVideo({id, listing, onPress}: HeroVideoProps) {
  const styles = useStyles()
  // Screens below the top one of a stack stay mounted, so without this the film would go on
  // playing behind the next screen.
  const isFocused = useIsFocused()
  const {width} = useWindowDimensions()
  // Caps the height of the film, which is otherwise the width of the window less 32. At a width of
  // 390 that is 358, and a limit of 300 would make it 300.
  const {maxHeight} = usePictureLimit()
  // Goes to true once and stays there, so a pause shows the last frame and not the still picture
  // again.
  const [hasStarted, setStarted] = useState(false)
  // The default lets the first unit type be read below even where the listing has none.
  const {propertyName, localizedTitle, fullAddress, projectLogo, unitTypes = [], projectListingMedia} = listing
  // Further films of the listing are ignored.
  const [video] = projectListingMedia?.heroVideoMedia ?? []
  // Has to come after all the hooks: React needs the same hooks in every render, and a listing may
  // gain or lose its film between two of them.
  if (!video?.url) return null
  return (
    <Touchable id={id} withThrottle accessibilityRole="link" activeOpacity={1} style={styles.card} onPress={onPress}>
      <View style={[styles.film, {height: Math.min(width - 32, maxHeight)}]}>
        <SilentVideo source={video.url} isPaused={!isFocused} loops onStart={() => setStarted(true)} style={StyleSheet.absoluteFill} />
        {video.thumb && !hasStarted ? <Image source={video.thumb} contentFit="cover" style={StyleSheet.absoluteFill} /> : null}
      </View>
      <PromotedTag />
      <View style={styles.info}>
        {projectLogo ? <Image source={projectLogo} contentFit="contain" style={styles.logo} /> : null}
        <View style={styles.texts}>
          <Text typography="label/m" numberOfLines={2}>
            {propertyName || transformListingTitle(localizedTitle)}
          </Text>
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
            {fullAddress}
          </Text>
          <ProjectPrice unitType={unitTypes[0]} formatType="psf" />
        </View>
      </View>
    </Touchable>
  )
}

/**
 * The hidden overflow of the card clips the film to its rounded corners. The texts take the width
 * that the logo leaves, so long names wrap instead of running out of the card.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  card: {
    overflow: 'hidden',
    marginHorizontal: spacing('x4'),
    borderRadius: borderRadius('large'),
    backgroundColor: color('fill/neutral/primary'),
  },
  film: {overflow: 'hidden', backgroundColor: color('fill/neutral/tertiary')},
  info: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3'), padding: spacing('x4')},
  logo: {width: 64, height: 64, borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/secondary')},
  texts: {flex: 1, gap: spacing('x1')},
}))
