import {atom} from 'jotai'
import {selectAtom} from 'jotai/utils'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {Loading, type Result} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {getBuildProfileResultAtom} from '../state/listingResults'
import {listingUiAtom} from '../state/listingUi'
import {pageParts} from '../state/pageParts'
import {listingIdParamAtom} from '../state/params'
import {sameContent} from '../state/sameContent'
import {withoutHidden} from '../state/withoutHidden'
import {LoadRecommendationListingsUseCase, type RecommendationFilters} from './LoadRecommendationListingsUseCase'

const filtersAtom = selectAtom(
  listingUiAtom,
  ({listing}): RecommendationFilters => ({
    listingType: listing.listingTypeCode,
    propertyType: listing.projectMetaDataByType?.property?.subType?.code,
    bedrooms: listing.unitDetailsBedroomsValue ?? undefined,
    price: listing.priceMin ?? undefined,
    floorArea: listing.unitDetailsFloorSizeValue ?? undefined,
  }),
  sameContent,
)

/** Writing it asks again. */
export const similarListingsAttemptAtom = newAttempts()

export const similarListingsResultAtom = withoutHidden(
  atomWithResult<Result<ShortListingAnswer[]>, typeof Loading>(
    (run, read) => {
      read(similarListingsAttemptAtom)
      return run(LoadRecommendationListingsUseCase, read(listingIdParamAtom), read(filtersAtom))
    },
    {initialValue: Loading},
  ),
)

/** There until it is known that no home is like this one. Markets choose whether a developer's project has others beside it. */
export const similarListingsUiAtom = atom(get => {
  if (!pageParts[get(getBuildProfileResultAtom).data].hasSimilarHomes) return {visibility: false}
  const {isDeveloperProject} = get(listingUiAtom)
  if (isDeveloperProject && get(featureFlagAtom).isSimilarListingFetchEnabled === false) return {visibility: false}
  const result = get(similarListingsResultAtom)
  return {visibility: result.status !== 'success' || result.data.length > 0}
})
