/*
 * Draws the written part of a card, from the price down to the contact button. The texts come
 * ready made in the details, while flags on the listing choose the variant: an auction displaces
 * the verified badge and its introduction, a room rental shows its type and tenants in place of
 * bed and bath counts, and a landed home with bedrooms gets its size on a separate line. Items
 * without a text are mostly left out, so cards differ in height.
 */
import {Text, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {isRoomRental} from '@/core/listing/kind'
import {auctionText, availabilityText, countName, roomTypeText, tenantsText} from '@/core/listing/wording'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {unbroken} from '@/design-system/text/unbroken'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {ContactOrigin} from '@zv/actions/contact/contactSheet'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {VerifiedListingIntroduction} from '@zv/listing-card/info/VerifiedListingIntroduction'
import {LeadContactButton} from '@zv/listing-card/lister/LeadContactButton'
import {createPillTags} from '@zv/listing-card/listing/pillTags'
import {roomCountsOf} from '@zv/listing-card/listing/roomCounts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {CardDetails} from './cardConfig'
import {DetailsCharacteristicsItem} from './DetailsCharacteristicsItem'
import type {ResultCardProps} from './ResultCardProps'

/**
 * Props that the component doesn't name, those of the contact origin, are gathered in `origin` and
 * passed on to the contact button.
 */
export interface ListingDetailsProps extends ContactOrigin, Pick<ResultCardProps, 'contactSheetRef' | 'toggleVerifiedListingModal'> {
  listing: ListingRecord
  details: CardDetails
  /**
   * The button needs both a contact sheet and false here; either one alone can keep it away.
   */
  isContactAgentHidden: boolean
  noHeadline?: boolean
  /** The introduction to verified listings is due; told once it has been closed. */
  showVerifiedListingIntroductionWidget?: boolean
  /**
   * The type allows only true, so this can report the introduction as seen but never take that
   * back.
   */
  updateVLIntroductionWidgetVisibility?: (wasSeen: true) => void
  /**
   * Left out, it counts as true; only an explicit false hides the station.
   */
  isWalkingDistanceAvailable?: boolean
  /** Where the list has one of its own for the title. */
  titleId?: string
  /** Opens the home. */
  onPress: () => void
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
  showVerifiedListingIntroductionWidget,
  updateVLIntroductionWidgetVisibility,
  titleId,
  onPress,
  ...origin
}: ListingDetailsProps) {
  const {t, currentLocale} = useLocale()
  const {searchResultScreen: ids} = useAutomationTest()
  const styles = useStyles()
  // Cut, the names of a street and its station would often be told by their beginning alone.
  const numberOfLines = useHasLargeText() ? 2 : 1
  const {mrt, localizedHeadline} = details
  // Also the switch that hides the verified badge and the introduction. An empty text would count
  // as no auction and let them show.
  const auction = listing.isAuction ? auctionText(listing, t) : undefined
  // The auction has a place of its own.
  const kind = createPillTags(listing, t, currentLocale).flatMap(({text, icon}) => (icon ? [] : text))
  // Heads the last line, before the kinds, and is filtered out when empty. The separator starts
  // with a no-break space: "Ready" and "Condo" become "Ready · Condo", where a line can break
  // after the dot but not before it.
  const available = availabilityText(listing, t, 'card')
  // Decides between the two sets of facts: type and tenants for a room, bed and bath counts for a
  // whole home.
  const isRoom = isRoomRental(listing)
  // A house has two sizes, and they need a line of their own.
  const isHouse = listing.isLanded && Boolean(listing.bedsCount)
  // Built once and placed in one of two spots: right after the rooms, or at the end for a house.
  // There its full width makes it wrap, and the price per area comes before it.
  const size = <DetailsCharacteristicsItem label={details.listingAreaText} style={isHouse ? styles.ownLine : undefined} />

  // The price link is read out with the title, as a price alone wouldn't tell which home it opens.
  // It stays outside the accessible group below, because such a group is read as one element and a
  // link within it couldn't be reached by itself. On the contact button, location must follow the
  // spread origin, or an undefined one would replace the fallback.
  return (
    <View style={styles.block}>
      <View style={[styles.row, styles.priceRow]}>
        <PlatformPressable role="link" aria-label={`${details.price}, ${details.title}`} style={styles.link} onPress={onPress}>
          <Text numberOfLines={2} style={styles.price} {...injectViewId(ids.listingPriceText)}>
            {unbroken(details.price)}
          </Text>
        </PlatformPressable>
        {auction ? <Text style={styles.auction}>{auction}</Text> : null}
        {details.isVerified && !auction ? <Verified label={t('verified_listing_label')} onPress={toggleVerifiedListingModal} /> : null}
      </View>
      {showVerifiedListingIntroductionWidget && toggleVerifiedListingModal && !auction ? (
        <VerifiedListingIntroduction
          listing={listing}
          align="end"
          toggleModal={toggleVerifiedListingModal}
          onClose={() => updateVLIntroductionWidgetVisibility?.(true)}
        />
      ) : null}
      <View accessible style={styles.lines}>
        <View style={styles.facts}>
          {isRoom ? <Room listing={listing} t={t} /> : <Rooms listing={listing} t={t} />}
          {isHouse ? null : size}
          {isRoom ? <DetailsCharacteristicsItem label={tenantsText(listing, t)} /> : null}
          {listing.isSale ? (
            <DetailsCharacteristicsItem label={details.pricePerArea ?? details.pricePerAreaConfigurationsText} style={styles.last} />
          ) : null}
          {isHouse ? size : null}
        </View>
        <View style={styles.row}>
          <Text numberOfLines={numberOfLines} style={styles.title} {...injectViewId(titleId ?? ids.listingTitleText)}>
            {details.title}
          </Text>
          {details.listingPostTime ? <Text style={styles.posted}>{details.listingPostTime}</Text> : null}
        </View>
        {localizedHeadline && !noHeadline ? (
          <Text numberOfLines={2} style={styles.text}>
            {localizedHeadline}
          </Text>
        ) : null}
        {details.address ? (
          <Text numberOfLines={numberOfLines} style={styles.text}>
            {details.address}
          </Text>
        ) : null}
        {mrt.nearestStationText && isWalkingDistanceAvailable ? (
          <View style={styles.station}>
            <Icon icon={WalkingWalkFill} color="icon/active/secondary" width={16} height={16} />
            {mrt.mrtColors.map((backgroundColor, line) => (
              <View key={line} style={[styles.line, {backgroundColor}]} />
            ))}
            <Text numberOfLines={numberOfLines} style={[styles.text, styles.stationText]}>
              {mrt.nearestStationText}
            </Text>
          </View>
        ) : null}
        <Text numberOfLines={2} style={styles.kind}>
          {[available, ...kind].filter(Boolean).join('\u00a0· ')}
        </Text>
      </View>
      {contactSheetRef && !isContactAgentHidden ? (
        <LeadContactButton
          {...origin}
          id={ids.contactAgentCTA}
          listing={listing}
          contactSheetRef={contactSheetRef}
          location={origin.location ?? 'ListingCard'}
          withNewDesign
          buttonType="light"
          style={styles.contact}
        />
      ) : null}
    </View>
  )
}

interface VerifiedProps {
  label: string
  /**
   * Left out, the badge is plain and can't be pressed.
   */
  onPress?: () => void
}

function Verified({label, onPress}: VerifiedProps) {
  const styles = useStyles()
  const badge = (
    <View style={styles.verified}>
      <Icon icon={BadgeVerifiedAwardFill} color="icon/success/primary" width={16} height={16} />
      <Text style={styles.verifiedText}>{label}</Text>
    </View>
  )
  // Returned bare, the badge takes no touches of its own, so they go to whatever pressable
  // surrounds the details.
  if (!onPress) return badge
  // The icon is just 16 high. With 12 more on each side, the area that takes touches is at least
  // 40 high.
  return (
    <Touchable hitSlop={12} onPress={onPress}>
      {badge}
    </Touchable>
  )
}

/**
 * Without `as const` the colour would widen to string and no longer fit a prop that accepts only
 * colour tokens.
 */
const roomIcon = {color: 'icon/active/secondary', width: 20, height: 20} as const

interface RoomsProps {
  listing: ListingRecord
  t: Translation['t']
}

/**
 * The icon is passed as a child, so the item is drawn even when the room's type has no text.
 */
const Room = ({listing, t}: RoomsProps) => (
  <DetailsCharacteristicsItem label={roomTypeText(listing.roomType, t)}>
    <Icon icon={RoomRoomForRentRoomOnlyOutline} {...roomIcon} />
  </DetailsCharacteristicsItem>
)

/**
 * Each count is checked here, because DetailsCharacteristicsItem leaves itself out only when label
 * and children are both missing, and the icon is always there as a child.
 */
function Rooms({listing, t}: RoomsProps) {
  // On screen a bare number beside an icon is enough. For screen readers countName supplies the
  // name, which is read in place of the label. The separator hangs on the bath count, so a home
  // without one has no line before its size, and neither has a landed home.
  const {beds, baths} = roomCountsOf(listing)
  return (
    <>
      {beds ? (
        <DetailsCharacteristicsItem label={beds} name={countName('bedrooms', beds, t)}>
          <Icon icon={BedOutline} {...roomIcon} />
        </DetailsCharacteristicsItem>
      ) : null}
      {baths ? (
        <DetailsCharacteristicsItem label={baths} name={countName('bathrooms', baths, t)} withSeparator={!listing.isLanded}>
          <Icon icon={BathOutline} {...roomIcon} />
        </DetailsCharacteristicsItem>
      ) : null}
    </>
  )
}

/**
 * The row of facts wraps, and two styles depend on that: ownLine takes the full width and so moves
 * to a row of its own, and the automatic margin of `last` pushes the price per area to the right
 * edge. Beside the title, the posting time doesn't shrink, so a long title is cut instead.
 */
const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  block: {
    gap: spacing('x1'),
    paddingHorizontal: spacing('x4'),
    paddingTop: spacing('x3'),
    paddingBottom: spacing('x4'),
    // The corner lies inside the card's border.
    borderBottomLeftRadius: borderRadius('large') - 1,
    borderBottomRightRadius: borderRadius('large') - 1,
    backgroundColor: color('fill/neutral/secondary'),
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing('x2')},
  // The price is never cut for what stands beside it.
  priceRow: {flexWrap: 'wrap'},
  lines: {gap: spacing('x1')},
  link: {flexShrink: 1},
  price: {...typography('label/l'), color: color('text/active/primary')},
  verified: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  verifiedText: {...typography('caption/xs'), color: color('text/success/primary')},
  facts: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: spacing('x3'), marginBottom: spacing('x1')},
  last: {flexShrink: 1, marginLeft: 'auto'},
  ownLine: {width: '100%'},
  auction: {...typography('caption/s'), color: color('text/warning/tertiary')},
  contact: {marginTop: spacing('x2')},
  title: {...typography('label/s'), flexShrink: 1, color: color('text/active/primary')},
  text: {...typography('body/xs'), color: color('text/active/secondary')},
  station: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  stationText: {flexShrink: 1},
  line: {width: 6, height: 14, borderRadius: borderRadius('full')},
  kind: {...typography('caption/xs'), color: color('text/active/secondary')},
  posted: {...typography('caption/xs'), flexShrink: 0, color: color('text/active/secondary')},
}))
