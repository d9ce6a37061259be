import type {ListingFacts} from '@/core/listing/ListingFacts'
import {categoryOfGroup, newPropertyConfig, newTransactionSearch, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {filterFieldsOf, typeOptions} from './filterFields'
import {aroundOf, nameOf, placeOf, searchTransactions, suggestLocations} from './transactionQueries'

/** How far around a home its page had to look for sales. Nearer than an area it found them in the building. */
const fartherLevels = ['projectName_area', 'city']

/**
 * The sales of the place that the page of a home speaks of: its building or estate, else its area or town, and there those of homes of its
 * kind. Where none of these sold lately, the next larger place has something to tell. Nothing when no place is known by these names.
 */
export async function salesAround(home: Partial<ListingFacts>, level = ''): Promise<TransactionSearch | undefined> {
  const {propertyName, areaText, districtText, regionText = '', isLandOnly, propertyTypeGroup = '', propertyTypeCode = ''} = home
  const category = isLandOnly ? 'LAND' : categoryOfGroup(propertyTypeGroup)
  const type = typeOptions(category).find(({id}) => id === propertyTypeGroup || id === propertyTypeCode)?.id ?? null
  let nearest: TransactionSearch | undefined
  for (const name of [propertyName, areaText, districtText].slice(fartherLevels.indexOf(level) + 1)) {
    if (!name) continue
    const places = await suggestLocations(name, category)
    // Other states have a Taman Melati, too.
    const place = places.find(found => nameOf(found) === name && aroundOf(found).includes(regionText))
    if (!place) continue
    const hasKinds = filterFieldsOf(place.locationType, category).includes('type')
    const search = newTransactionSearch(placeOf(place), {...newPropertyConfig(category), buildingTypeGroupSlug: hasKinds ? type : null})
    if ((await searchTransactions(search, 1, 1)).items.length) return search
    nearest ??= search
  }
  return nearest
}
