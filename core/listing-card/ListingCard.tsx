import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import type {BuildProfile} from '@/core/config/BuildProfile'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {auctionText, countName, headingOf, kindTexts, type Say} from '@/core/listing/wording'
import {Image} from '@/core/pictures/Image'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {roomsOf} from './roomsOf'
import {useCardWidth} from './useCardWidth'

export interface ListingCardProps {
  listing: ListingFacts
  buildProfile: BuildProfile
  /** The text lookup of its feature. */
  t: Say
  onPress: (listing: ListingFacts) => void
  /** As wide as its place, with a lower picture. */
  isWide?: boolean
}

/** Another home, small enough to stand in a row. */
export function ListingCard({listing, buildProfile, t, onPress, isWide = false}: ListingCardProps) {
  const {spacing} = useVandra()
  const width = useCardWidth()
  const {id, coverImageUrl, prettyPrice} = listing
  const {title, address} = headingOf(listing)
  const numberOfLines = useHasLargeText() ? 2 : 1
  const kind = (listing.isAuction && listing.isSale && auctionText(listing, t)) || kindTexts(listing, t)[0]
  return (
    <Card.Pressable
      role="button"
      {...sharedId(`listing-card-${id}`)}
      backgroundColor="fill/neutral/secondary"
      foregroundColor={DefaultSurfaceForeground}
      elevation="soft/down/small"
      style={[styles.card, {width: isWide ? '100%' : width}]}
      onPress={() => onPress(listing)}
    >
      <Image
        source={coverImageUrl}
        buildProfile={buildProfile}
        contentFit={isWide ? 'cover' : 'contain'}
        withPlaceholder
        {...sharedId('baseCardImage')}
        style={[styles.picture, isWide && styles.low]}
      />
      <View {...sharedId('listing-details')} style={[styles.texts, {padding: spacing('x3'), gap: spacing('x1')}]}>
        <Text typography="label/m" {...sharedId('listing-price')}>
          {prettyPrice}
        </Text>
        <View>
          <Text typography="caption/m" numberOfLines={numberOfLines} {...sharedId('listing-title')}>
            {title}
          </Text>
          {address ? (
            <Text typography="body/xs" color="text/active/secondary" numberOfLines={numberOfLines} {...sharedId('listing-address')}>
              {address}
            </Text>
          ) : null}
        </View>
        <Rooms listing={listing} t={t} />
        {kind ? (
          <BadgeSmall type="secondary" {...sharedId('listing-property-type')} style={styles.kind}>
            <BadgeSmall.Text numberOfLines={1}>{kind}</BadgeSmall.Text>
          </BadgeSmall>
        ) : null}
      </View>
    </Card.Pressable>
  )
}

const icons = {beds: BedOutline, baths: BathOutline, parking: CarOutline}
const names = {beds: 'bedrooms', baths: 'bathrooms', parking: 'parking_spaces'} as const
/** The outside UI suite finds them by these. */
const testIds = {
  beds: 'listingBedroomCount',
  baths: 'listingBathroomCount',
  parking: 'listingParkingSpaceCount',
}

function Rooms({listing, t}: Pick<ListingCardProps, 'listing' | 't'>) {
  const {spacing} = useVandra()
  return (
    <View {...sharedId('listing-amenities')} style={[styles.row, {gap: spacing('x3')}]}>
      {roomsOf(listing, t).map(([kind, text]) => (
        <View
          key={kind}
          role="img"
          aria-label={countName(names[kind], text, t) ?? text}
          {...sharedId(`listing-${kind}`)}
          style={[styles.row, {gap: spacing('x1')}]}
        >
          <Icon icon={icons[kind]} width={16} height={16} />
          <Text typography="body/xs" {...sharedId(testIds[kind])}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {overflow: 'hidden'},
  picture: {width: '100%', aspectRatio: 4 / 3, backgroundColor: '#2C2C2C'},
  low: {aspectRatio: 2.2},
  texts: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center'},
  kind: {alignSelf: 'flex-start', marginTop: 'auto'},
})
