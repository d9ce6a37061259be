import type {ListingFacts} from '@/core/listing/ListingFacts'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {GraphQLError} from '@kvt/base/graphql'
import {categoryOfGroup, newPropertyConfig, newTransactionSearch, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {filterFieldsOf, typeOptions} from './filterFields'
import {aroundOf, nameOf, placeOf, searchTransactions, suggestLocations} from './transactionQueries'

/** How far around a home its page had to look for sales. Nearer than an area it found them in the building. */
const fartherLevels = ['projectName_area', 'city']

function nothingIfRefused(error: unknown) {
  // The data service doesn't always say by a status that it refuses.
  if (outcomeOf(error) === 'refused' || (error instanceof GraphQLError && !error.status)) return undefined
  throw error
}

/**
 * The sales of the place that the page of a home speaks of: its building or estate, else its area or town, and there those of homes of its
 * kind. Where none of these sold lately the next larger place has something to tell, and at last homes of all kinds. Nothing when no place
 * is known by these names.
 */
export async function salesAround(home: Partial<ListingFacts>, level = ''): Promise<TransactionSearch | undefined> {
  const {propertyName, areaText, districtText, regionText = '', isLandOnly, propertyTypeGroup = '', propertyTypeCode = ''} = home
  const category = isLandOnly ? 'LAND' : categoryOfGroup(propertyTypeGroup)
  const type = typeOptions(category).find(({id}) => id === propertyTypeGroup || id === propertyTypeCode)?.id ?? null
  const names = [propertyName, areaText, districtText].slice(fartherLevels.indexOf(level) + 1)
  const places = await Promise.all(
    names.map(async name => {
      const found = name ? await suggestLocations(name, category) : []
      // Other states have a Taman Melati, too.
      return found.find(place => nameOf(place) === name && aroundOf(place).includes(regionText))
    }),
  )
  const ofAllKinds = places.flatMap(place => (place ? newTransactionSearch(placeOf(place), newPropertyConfig(category)) : []))
  const ofItsKind = ofAllKinds.map(search =>
    type && filterFieldsOf(search.locationType, category).includes('type')
      ? {...search, propertyConfig: {...search.propertyConfig, buildingTypeGroupSlug: type}}
      : search,
  )
  const searches = [...new Set([...ofItsKind, ...ofAllKinds])]
  const answers = searches.map(search => searchTransactions(search, 1, 1))
  // Farther places are no concern of whoever finds sales nearer by, however late they answer.
  for (const answer of answers) answer.catch(() => {})
  for (const [index, answer] of answers.entries()) {
    const search = searches[index]
    // Where the service doesn't take the type, there are still the sales of all kinds.
    const found = await (ofAllKinds.includes(search) ? answer : answer.catch(nothingIfRefused))
    if (found?.items.length) return search
  }
  return ofAllKinds[0]
}
