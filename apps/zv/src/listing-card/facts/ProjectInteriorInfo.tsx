import {formatUnitPsf, formatUnitSize} from '@/core/listing/unitTypeWording'
import {sizeText} from '@/core/listing/wording'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {roomCountsOf} from '../listing/roomCounts'
import {FactLine} from './FactLine'
import {factStyles} from './factStyles'
import {PropertyDetails} from './PropertyDetails'
import type {FactTestIds} from './testIds'

interface ProjectInteriorInfoProps {
  listing: ListingRecord
  /** The place of the unit type. */
  index?: number
  color?: string
  /** Among unit types to choose from, the price per area has a line of its own. */
  type?: 'CARD' | 'SELECTION'
  withPSF?: boolean
  isDslAds?: boolean
  isMapSearch?: boolean
  listingTestIds?: FactTestIds
}

/** The rooms and the size of one unit type of a developer's project. */
export function ProjectInteriorInfo({
  listing,
  index = 0,
  color,
  type = 'CARD',
  withPSF = false,
  isDslAds = false,
  isMapSearch = false,
  listingTestIds,
}: ProjectInteriorInfoProps) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const {unitTypes = []} = listing
  const unitType = unitTypes[index]
  const isOneOfMany = isMapSearch && unitTypes.length > 1
  const hasOwnSize = isMapSearch && !isOneOfMany && typeof unitTypes[0]?.bedroom !== 'number'
  const size = hasOwnSize ? sizeText(listing, t, buildConfig.COUNTRY) : formatUnitSize(unitType)
  const pricePerArea = withPSF && formatUnitPsf(unitType)
  const rooms = roomCountsOf(listing, {index, isDslAds, isMapSearch})

  const isCard = type === 'CARD'
  const textProps = {type: isCard ? Text.types.BodyTextSmallRegular : Text.types.Caption, color: color ?? colors.zv_grey_darker}
  return (
    <>
      <FactLine>
        {rooms.beds || rooms.baths ? <PropertyDetails {...rooms} {...textProps} listingTestIds={listingTestIds} /> : null}
        {size && !isDslAds && !isOneOfMany ? (
          <Text {...textProps} id={listingTestIds?.listingSqftSize}>
            {size}
          </Text>
        ) : null}
        {isCard && pricePerArea ? <Text {...textProps}>{pricePerArea}</Text> : null}
      </FactLine>
      {!isCard && pricePerArea ? (
        <Text {...textProps} style={getCurrentThemeStyle(factStyles).below}>
          {pricePerArea}
        </Text>
      ) : null}
    </>
  )
}
