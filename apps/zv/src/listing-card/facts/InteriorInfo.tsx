import {isRoomRental} from '@/core/listing/kind'
import {countName, pricePerAreaTexts, roomTypeText, sizeTexts, tenantsText} from '@/core/listing/wording'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {PeopleBehindUserAvatarGroup3Outline} from '@/design-system/icons/PeopleBehindUserAvatarGroup3Outline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import type {TextType} from '@zv/kit/basics/text/TextType'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {roomCountsOf} from '../listing/roomCounts'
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
  /** Shows the facts of a developer's project as well, by its first unit type. */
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
  const {t} = useLocale()
  const {colors} = useTheme()
  if (listing.isDeveloperProject) return withDeveloperInfo ? <ProjectInteriorInfo {...{listing, color, listingTestIds}} /> : null

  const {parkingSpaces, roomType} = listing
  const {COUNTRY: market} = buildConfig
  const [size, otherSize] = Object.values(sizeTexts(listing, t, market))
  const prices = pricePerAreaTexts(listing, t, market)
  // In Singapore a house is worth its land.
  const pricePerArea = (market === 'sg' && prices.land) || Object.values(prices).join(', ')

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
          text={roomTypeText(roomType, t)}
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
          {otherSize && formatType !== 'short' ? `${size}, ${otherSize}` : size}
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
