import {useMemo, useState, type ReactNode} from 'react'
import {nearestStation} from '@/core/listing/stations'
import {buildConfig} from '@/platform/build-config'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {InteriorInfo} from '../facts/InteriorInfo'
import {PriceAndAvailability} from '../facts/PriceAndAvailability'
import {ProjectInteriorInfo} from '../facts/ProjectInteriorInfo'
import {ProjectPrice} from '../facts/ProjectPrice'
import type {FactTestIds} from '../facts/testIds'
import {WalkingDistance} from '../facts/WalkingDistance'
import {ListedBy, type ListedByProps} from '../lister/ListedBy'
import {DeveloperPriceDetails} from '../unit-types/DeveloperPriceDetails'
import {UnitTypesSection} from '../unit-types/UnitTypesSection'
import {DeveloperSponsoredFooter, Footer} from './Footer'
import {Header, type VerifiedBadgeSettings} from './Header'
import {infoStyles} from './infoStyles'

interface ListingCardInfoProps extends Partial<Omit<ListedByProps, 'id' | 'listing' | 'listingTestIds'>> {
  id?: string
  headerTestIds?: {titleId?: string}
  listingTestIds?: FactTestIds & ListedByProps['listingTestIds'] & {listingLabel?: string}
  listing: ListingRecord
  headerSubText?: {text?: string}[]
  verifiedBadgeProps?: VerifiedBadgeSettings
  /** The introduction to verified listings is due; told once it has been closed. */
  showVerifiedListingIntroductionWidget?: boolean
  updateVLIntroductionWidgetVisibility?: (wasSeen: true) => void
  isShowPriceInfo?: boolean
  isShowInteriorInfo?: boolean
  isShowWalkingDistance?: boolean
  isShowFooter?: boolean
  showUnitTypes?: boolean
  /** They stand side by side, with what they cost. */
  hasPriceCarousel?: boolean
  /** Makes a link of the title. */
  onTitlePress?: () => void
  /** Told the place of a unit type, or nothing for all of them. */
  onUnitTypePress?: (index?: number) => void
  showListerContent?: boolean
  isWalkingDistanceAvailable?: boolean
  /** An advertisement of the developer's. */
  isDslAds?: boolean
  /** Drawn after everything else. */
  children?: ReactNode
}

/** What a listing's card says under its picture. */
export function ListingCardInfo({
  id,
  headerTestIds,
  listingTestIds,
  listing,
  headerSubText,
  verifiedBadgeProps,
  showVerifiedListingIntroductionWidget = false,
  updateVLIntroductionWidgetVisibility,
  isShowPriceInfo = true,
  isShowInteriorInfo = true,
  isShowWalkingDistance = true,
  isShowFooter = true,
  showUnitTypes = false,
  hasPriceCarousel = false,
  onTitlePress,
  onUnitTypePress,
  showListerContent = false,
  isWalkingDistanceAvailable,
  isDslAds = false,
  children,
  ...lister
}: ListingCardInfoProps) {
  const styles = useTheme().getCurrentThemeStyle(infoStyles)
  const [isIntroductionClosed, setIntroductionClosed] = useState(false)
  const station = useMemo(() => nearestStation(listing.mrtStationList, buildConfig.COUNTRY), [listing])
  const {isDeveloperProject, unitTypes = [], leadingUnitType = 0} = listing
  const blockId = id && `${id}-listing-card-info`
  const facts = {listing, listingTestIds, withPSF: !isDslAds}

  return (
    <>
      <View id={blockId} style={styles.block}>
        <Header
          id={headerTestIds}
          listing={listing}
          title={listing.localizedTitle ?? ''}
          subText={headerSubText}
          onPress={onTitlePress}
          verifiedBadgeProps={{
            ...verifiedBadgeProps,
            isTooltipVisible: showVerifiedListingIntroductionWidget && !isIntroductionClosed,
            handleCloseTooltip() {
              setIntroductionClosed(true)
              updateVLIntroductionWidgetVisibility?.(true)
            },
          }}
        />
        {isShowPriceInfo &&
          (isDeveloperProject ? (
            <ProjectPrice
              unitType={unitTypes[leadingUnitType]}
              textType={Text.types.BodyTextBigBold}
              id={listingTestIds?.listingPriceText}
            />
          ) : (
            <PriceAndAvailability id={blockId ?? listingTestIds?.listingPriceText} listing={listing} />
          ))}
        {isShowInteriorInfo &&
          (isDeveloperProject ? (
            <ProjectInteriorInfo {...facts} index={leadingUnitType} isDslAds={isDslAds} />
          ) : (
            <InteriorInfo {...facts} id={blockId} />
          ))}
        {isShowWalkingDistance ? <WalkingDistance id={blockId} mrtStation={station} isAvailable={isWalkingDistanceAvailable} /> : null}
        {isShowFooter &&
          (isDslAds ? <DeveloperSponsoredFooter listing={listing} /> : <Footer id={listingTestIds?.listingLabel} listing={listing} />)}
        {showUnitTypes && unitTypes.length && onUnitTypePress ? (
          hasPriceCarousel ? (
            <DeveloperPriceDetails listing={listing} onItemPress={onUnitTypePress} style={styles.prices} />
          ) : (
            <UnitTypesSection listing={listing} onItemPress={onUnitTypePress} onViewAllPress={() => onUnitTypePress()} />
          )
        ) : null}
      </View>
      {showListerContent ? <ListedBy {...lister} id={blockId} listing={listing} listingTestIds={listingTestIds} /> : null}
      {children}
    </>
  )
}
