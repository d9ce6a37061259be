/*
 * Draws one listing as a card: a pressable part with the picture, a notice when the home is no
 * longer on offer, and the facts, plus two slots that the caller may fill. The card keeps no state
 * of its own, so what it shows follows from its props and from the listing's status. homeRows goes
 * with it and carries the row key, a rough height and the placeholder under the prop names that
 * SavedList takes, so a list can spread it.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {StatusCode} from '@/core/market-data/codes'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {ListingCardInfo} from '@zv/listing-card/info/ListingCardInfo'
import {ListingImage} from '@zv/listing-card/pictures/ListingImage'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {HomeSkeletons} from './HomeSkeletons'

interface SavedHomeCardProps {
  listing: ListingRecord
  id?: string
  /**
   * Greys the picture and makes the card announce itself as a button instead of a link. The press
   * still goes to the same onPress, so the caller decides what it does while editing.
   */
  isEdited?: boolean
  onPress: () => void
  /** Lies over the top of the picture. */
  corner?: ReactNode
  /** Stands below the facts. */
  children?: ReactNode
}

/** What a list of these cards tells about its rows. The height is a rough one. */
export const homeRows = {keyOf: ({id}: ListingRecord) => String(id), rowHeight: 400, loading: <HomeSkeletons />}

/** A home in the lists that the user keeps. */
export function SavedHomeCard({listing, id, isEdited = false, onPress, corner, children}: SavedHomeCardProps) {
  const {t} = useLocale()
  const styles = useStyles()
  // A listing without a status counts as available; only a status that is present and differs from
  // Act greys the picture and brings the notice. The card can still be pressed then.
  const isGone = listing.statusCode !== undefined && listing.statusCode !== StatusCode.Act
  // The corner and the children stand outside the Touchable, so a press on a control in them
  // doesn't run onPress as well. The corner comes after it in order to be drawn on top.
  return (
    <View style={styles.card} {...injectViewId(id)}>
      <Touchable accessibilityRole={isEdited ? 'button' : 'link'} activeOpacity={1} style={styles.press} onPress={onPress}>
        <ListingImage
          listing={listing}
          isIndicatorsVisible={false}
          greyScaled={isEdited || isGone}
          showBiggerImage={false}
          style={styles.picture}
        />
        <View style={styles.text}>
          {isGone ? (
            <Text typography="label/s" color="text/error/primary">
              {t('listing_not_available')}
            </Text>
          ) : null}
          <ListingCardInfo
            listing={listing}
            verifiedBadgeProps={{showVerifiedBadge: Boolean(listing.isVerified)}}
            isWalkingDistanceAvailable
          />
        </View>
      </Touchable>
      <View style={styles.corner}>{corner}</View>
      {children}
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => {
  // The frame doesn't clip what it holds, so the picture needs the same radius on its two upper
  // corners or it would stick out of the rounded border.
  const radius = borderRadius('large')
  return {
    card: {
      marginHorizontal: spacing('x4'),
      marginVertical: spacing('x2'),
      borderWidth: 1,
      borderRadius: radius,
      borderColor: color('fill/neutral/tertiary'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    press: {borderRadius: radius},
    picture: {borderTopLeftRadius: radius, borderTopRightRadius: radius},
    text: {gap: spacing('x2'), padding: spacing('x4')},
    corner: {position: 'absolute', top: spacing('x3'), right: spacing('x3')},
  }
})
