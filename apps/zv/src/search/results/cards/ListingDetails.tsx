/*
 * Draws the written part of a result card, from the price down to the contact button. Most texts
 * arrive finished in `details`; the listing itself decides on the auction date, the rooms and the
 * line of tags. Facts that are missing take their element with them, so the block grows and
 * shrinks with the listing. `Rooms` and `Verified` are helpers for the two places where the layout
 * depends on a case.
 */
import {Text, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {useLocale} from '../../../hooks/useLocale'
import {Touchable} from '../../../kit/base/touchable/Touchable'
import {createPillTags} from '../../../listing-card/listing/pillTags'
import {roomCountsOf} from '../../../listing-card/listing/roomCounts'
import {availabilityText, getRoomTypeText, isRoomRental, tenantsText} from '../../../listing-card/listing/rooms'
import {LeadContactButton} from '../../../listing-card/lister/LeadContactButton'
import {themedStyles} from '../../../listing-card/themedStyles'
import type {Translation} from '../../../providers/TranslationProvider'
import type {ListingRecord} from '../../listings/ListingRecord'
import type {CardDetails} from './cardConfig'
import type {ResultCardProps} from './ResultCardProps'
import {DetailsCharacteristicsItem} from './DetailsCharacteristicsItem'

/**
 * The picked props keep the types that the card itself has, so a change in `ResultCardProps`
 * reaches this block too.
 */
interface ListingDetailsProps extends Pick<
  ResultCardProps,
  'contactSheetRef' | 'toggleVerifiedListingModal' | 'currentPage' | 'originPage'
> {
  listing: ListingRecord
  details: CardDetails
  /**
   * Either this flag or a missing `contactSheetRef` is enough to leave out the contact button.
   */
  isContactAgentHidden: boolean
  /**
   * Not read by name below: it travels in `origin`, together with `currentPage` and `originPage`,
   * to the contact button.
   */
  searchId?: string
  /**
   * Leaves out the headline even where the listing has one.
   */
  noHeadline?: boolean
  /**
   * Leaving it out counts as true; an explicit false removes the row with the station.
   */
  isWalkingDistanceAvailable?: boolean
}

/** What a home costs, how large it is and where: in the order in which people ask. */
export function ListingDetails({
  listing,
  details,
  noHeadline,
  isWalkingDistanceAvailable = true,
  isContactAgentHidden,
  contactSheetRef,
  toggleVerifiedListingModal,
  ...origin
}: ListingDetailsProps) {
  // What isn't taken out by name in the parameters ends up in `origin` and is spread on
  // `LeadContactButton`. A new prop of this block therefore has to be named there, or the button
  // gets it as well. The button's own props come after the spread and win over it.
  const {t, currentLocale} = useLocale()
  const {searchResultScreen: ids} = useAutomationTest()
  const styles = useStyles()
  const {mrt, localizedHeadline} = details
  // Holds the date only if the listing is an auction and has one. It then takes the place of the
  // verified label, since both would stand beside the price. An auction without a date shows no
  // auction text, and a verified one keeps its label.
  const auction = listing.isAuction && listing.auctionDate
  // The auction has a place of its own.
  const kind = createPillTags(listing, t, currentLocale).flatMap(({text, icon}) => (icon ? [] : text))
  // Goes in front of the tags on the last line of text. An empty value is filtered out before
  // joining, so no separator is left over: nothing here and the tags 'A' and 'B' give 'A · B'.
  const available = availabilityText(listing, t)

  // The price per area is for sales only, and falls back to the text for configurations when there
  // is no single figure. It moves to the right edge unless the home is landed. The station needs
  // both its text and the walking flag. The coloured lines are keyed by position, as two of them
  // may have the same colour.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.price} {...injectViewId(ids.listingPriceText)}>
          {details.price}
        </Text>
        {auction ? <Text style={styles.auction}>{t('auction_date_format', {date: auction})}</Text> : null}
        {details.isVerified && !auction ? <Verified label={t('verified_listing_label')} onPress={toggleVerifiedListingModal} /> : null}
      </View>
      <View style={styles.facts}>
        <Rooms listing={listing} t={t} />
        <DetailsCharacteristicsItem label={details.listingAreaText} />
        {listing.isSale ? (
          <DetailsCharacteristicsItem
            label={details.pricePerArea ?? details.pricePerAreaConfigurationsText}
            style={listing.isLanded ? undefined : styles.last}
          />
        ) : null}
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title} {...injectViewId(ids.listingTitleText)}>
          {details.localizedTitle}
        </Text>
        {details.listingPostTime ? <Text style={styles.posted}>{details.listingPostTime}</Text> : null}
      </View>
      {localizedHeadline && !noHeadline ? (
        <Text numberOfLines={2} style={styles.text}>
          {localizedHeadline}
        </Text>
      ) : null}
      {details.fullAddress ? (
        <Text numberOfLines={1} style={styles.text}>
          {details.fullAddress}
        </Text>
      ) : null}
      {mrt.nearestStationText && isWalkingDistanceAvailable ? (
        <View style={styles.station}>
          <Icon icon={WalkingWalkFill} color="icon/active/secondary" width={16} height={16} />
          {mrt.mrtColors.map((backgroundColor, line) => (
            <View key={line} style={[styles.line, {backgroundColor}]} />
          ))}
          <Text numberOfLines={1} style={[styles.text, styles.stationText]}>
            {mrt.nearestStationText}
          </Text>
        </View>
      ) : null}
      <Text numberOfLines={1} style={styles.kind}>
        {[available, ...kind].filter(Boolean).join(' · ')}
      </Text>
      {contactSheetRef && !isContactAgentHidden ? (
        <LeadContactButton
          {...origin}
          id={ids.contactAgentCTA}
          listing={listing}
          contactSheetRef={contactSheetRef}
          location="ListingCard"
          withNewDesign
          buttonType="light"
          style={styles.contact}
        />
      ) : null}
    </View>
  )
}

/**
 * The label can be pressed only if there is something to open; otherwise it is a plain badge,
 * without a touch target that does nothing.
 */
function Verified({label, onPress}: {label: string; onPress?: () => void}) {
  const styles = useStyles()
  const badge = (
    <View style={styles.verified}>
      <Icon icon={BadgeVerifiedAwardFill} color="icon/success/primary" width={16} height={16} />
      <Text style={styles.verifiedText}>{label}</Text>
    </View>
  )
  return onPress ? <Touchable onPress={onPress}>{badge}</Touchable> : badge
}

interface RoomsProps {
  listing: ListingRecord
  t: Translation['t']
}

/**
 * The rooms have two forms. A rented room is described by its type and its tenants, and every
 * other listing by its beds and baths. The result is a fragment, so the items lie directly in the
 * wrapping row of facts and share its gaps.
 */
function Rooms({listing, t}: RoomsProps) {
  // `as const` keeps the colour a literal type instead of widening it to string, so the object can
  // be spread on each icon below.
  const icon = {color: 'icon/active/secondary', width: 20, height: 20} as const
  if (isRoomRental(listing)) {
    return (
      <>
        <DetailsCharacteristicsItem label={getRoomTypeText(t, listing.roomType)}>
          <Icon icon={RoomRoomForRentRoomOnlyOutline} {...icon} />
        </DetailsCharacteristicsItem>
        <DetailsCharacteristicsItem label={tenantsText(listing, t)} />
      </>
    )
  }
  // A count that is empty or zero leaves out its item, icon included. With 3 beds and no baths
  // there is just the bed item. The separator flag of the baths is off for landed homes, the same
  // case in which the price per area stays in line.
  const {beds, baths} = roomCountsOf(listing)
  return (
    <>
      {beds ? (
        <DetailsCharacteristicsItem label={beds}>
          <Icon icon={BedOutline} {...icon} />
        </DetailsCharacteristicsItem>
      ) : null}
      {baths ? (
        <DetailsCharacteristicsItem label={baths} withSeparator={!listing.isLanded}>
          <Icon icon={BathOutline} {...icon} />
        </DetailsCharacteristicsItem>
      ) : null}
    </>
  )
}

/**
 * `price` and `title` may shrink, so a long text is cut to its one line and leaves room for the
 * label or time beside it. `last` uses an automatic left margin to take up the free space of the
 * row, which pushes that item to the right edge.
 */
const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  block: {
    gap: spacing('x1'),
    paddingHorizontal: spacing('x4'),
    paddingTop: spacing('x3'),
    paddingBottom: spacing('x4'),
    borderBottomLeftRadius: borderRadius('large'),
    borderBottomRightRadius: borderRadius('large'),
    backgroundColor: color('fill/neutral/secondary'),
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing('x2')},
  price: {...typography('label/l'), flexShrink: 1, color: color('text/active/primary')},
  verified: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  verifiedText: {...typography('caption/xs'), color: color('text/success/primary')},
  facts: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: spacing('x3'), marginBottom: spacing('x1')},
  last: {flexShrink: 1, marginLeft: 'auto'},
  auction: {...typography('caption/s'), color: color('text/warning/tertiary')},
  contact: {marginTop: spacing('x2')},
  title: {...typography('label/s'), flexShrink: 1, color: color('text/active/primary')},
  text: {...typography('body/xs'), color: color('text/active/secondary')},
  station: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  stationText: {flexShrink: 1},
  line: {width: 6, height: 14, borderRadius: borderRadius('full')},
  kind: {...typography('caption/xs'), color: color('text/active/secondary')},
  posted: {...typography('caption/xs'), color: color('text/inactive/primary')},
}))
