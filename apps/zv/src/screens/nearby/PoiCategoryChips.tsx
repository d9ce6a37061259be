import {observer} from 'mobx-react-lite'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {KindChips} from '@/core/places/list/KindChips'
import {mapPoiCategoryToAnalyticsClickLabel} from '@zv/analytics/mapping/listingPage'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {NearbyViewModel} from './NearbyViewModel'
import {useMapDetail} from './useMapDetail'

interface PoiCategoryChipsProps {
  viewModel: NearbyViewModel
  listing: ListingRecord
  subPage: AnalyticOrigin
  onChange?: (isFromSavedPlaces: boolean) => void
}

export const PoiCategoryChips = observer(function PoiCategoryChips({viewModel, listing, subPage, onChange}: PoiCategoryChipsProps) {
  const {t} = useLocale()
  const report = useMapDetail(listing, subPage)
  const {tabCategories, selectedCategory} = viewModel.mapPoiService
  return (
    <KindChips
      say={t}
      kinds={tabCategories.map(({sectionKey}) => sectionKey)}
      selected={selectedCategory.sectionKey}
      onPress={key => {
        // The list tells of every press, the map only of those that change something.
        if (key === selectedCategory.sectionKey && subPage === 'FullScreenMap') return
        viewModel.selectCategory(key)
        report(mapPoiCategoryToAnalyticsClickLabel(key))
        onChange?.(selectedCategory.sectionKey === 'saved_places')
      }}
    />
  )
})
