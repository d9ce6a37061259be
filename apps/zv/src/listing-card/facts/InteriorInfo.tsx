import {SEARCH_CONFIG} from '@/core/constants/search'
import {unescapeHtml} from '@/core/text/masking'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {PeopleBehindUserAvatarGroup3Outline} from '@/design-system/icons/PeopleBehindUserAvatarGroup3Outline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import type {TextType} from '@zv/kit/basics/text/TextType'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {countName, roomCountsOf} from '../listing/roomCounts'
import {getRoomTypeText, isRoomRental, tenantsText} from '../listing/rooms'
import {FactLine} from './FactLine'
import {IconText} from './IconText'
import {ProjectInteriorInfo} from './ProjectInteriorInfo'
import {PropertyDetails} from './PropertyDetails'
import type {FactTestIds} from './testIds'

interface InteriorInfoProps {
  id?: string
  listingTestIds?: FactTestIds
  listing: ListingRecord
  color?: string
  textTheme?: TextType
  /** The price per area. */
  withPSF?: boolean
  /** "short" names one size only, the built-up one where there is one. */
  formatType?: 'default' | 'short'
  /** Also of a developer's project, by its first unit type. */
  withDeveloperInfo?: boolean
}

/** The rooms of a home, its size and what an area costs. */
export function InteriorInfo({
  id,
  listingTestIds,
  listing,
  color,
  textTheme = Text.types.BodyTextSmallRegular,
  withPSF = true,
  formatType = 'default',
  withDeveloperInfo = false,
}: InteriorInfoProps) {
  const {t, currentLocale} = useLocale()
  const {colors} = useTheme()
  if (listing.isDeveloperProject) return withDeveloperInfo ? <ProjectInteriorInfo {...{listing, color, listingTestIds}} /> : null

  const {floorArea, landArea, isLanded, parkingSpaces, roomType} = listing
  const unit = SEARCH_CONFIG[currentLocale].FLOOR_AREA_UNIT
  const [floor, land] = [floorArea?.[unit], landArea?.[unit]]
  const ofLand = (text?: string) => text && t('search_results_land_area_format', {landArea: text})
  const joined = (first?: string, second?: string) => unescapeHtml([first, second].filter(Boolean).join(', '))

  const size = formatType === 'short' && floor?.prettyArea ? floor.prettyArea : joined(floor?.prettyArea, ofLand(land?.prettyArea))
  const pricePerArea =
    buildConfig.COUNTRY === 'sg' && isLanded
      ? unescapeHtml(land?.prettyPricePerArea ?? '')
      : joined(floor?.prettyPricePerArea, ofLand(land?.prettyPricePerArea))

  const isRoom = isRoomRental(listing)
  const rooms = roomCountsOf(listing)
  const tenants = isRoom && tenantsText(listing, t)
  const textProps = {type: textTheme, color: color ?? colors.zv_grey_darker}
  const lineId = id && `${id}-interior-info`
  return (
    <FactLine id={lineId}>
      {isRoom ? (
        <IconText
          {...textProps}
          icon={RoomRoomForRentRoomOnlyOutline}
          text={getRoomTypeText(t, roomType)}
          id={listingTestIds?.listingRoomType}
        />
      ) : rooms.beds || rooms.baths ? (
        <PropertyDetails {...rooms} {...textProps} listingTestIds={listingTestIds} />
      ) : null}
      {tenants ? (
        <IconText {...textProps} icon={PeopleBehindUserAvatarGroup3Outline} text={tenants} id={listingTestIds?.listingMaxTenants} />
      ) : null}
      {parkingSpaces && !isRoom ? (
        <IconText
          {...textProps}
          icon={CarOutline}
          text={parkingSpaces}
          name={countName('parking_spaces', String(parkingSpaces), t)}
          id={listingTestIds?.listingParkingSpaceCount}
        />
      ) : null}
      {size ? (
        <Text {...textProps} id={listingTestIds?.listingSqftSize}>
          {size}
        </Text>
      ) : null}
      {withPSF && !isRoom && pricePerArea ? (
        <Text {...textProps} numberOfLines={1} id={lineId && `${lineId}-listing-psf`}>
          {pricePerArea}
        </Text>
      ) : null}
    </FactLine>
  )
}
