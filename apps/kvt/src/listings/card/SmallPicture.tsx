import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {Listing} from '../Listing'
import {badgeOf} from '../listingFacts'
import {CardPicture} from './CardPictures'

/** A home in a list of small ones, with what has to be known before all else. `style` says how large it is. */
export function SmallPicture({listing, style}: {listing: Listing; style: StyleProp<ViewStyle>}) {
  const styles = useStyles()
  const badge = badgeOf(listing)
  return (
    <View style={[styles.frame, style]}>
      <CardPicture media={listing.cover ?? listing.medias?.[0]} />
      {badge && (
        <Text numberOfLines={1} style={styles.badge}>
          {badge.text}
        </Text>
      )}
    </View>
  )
}

const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  frame: {overflow: 'hidden', borderRadius: borderRadius('small'), backgroundColor: color('fill/neutral/primary')},
  badge: {
    ...typography('caption/xs'),
    position: 'absolute',
    left: 0,
    bottom: 0,
    maxWidth: '100%',
    paddingHorizontal: spacing('x1'),
    borderTopRightRadius: borderRadius('small'),
    color: color('text/static/primary'),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
}))
