import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {PromotedType} from '@zv/listings/listingConstants'
import {isLegacyLead} from './EnquiryStackNavigator'
import {getInitialRouteName} from './SearchOptionsStackNavigator'

const bedok = {code: 'D16', description: 'Bedok'}

test.each([
  ['a chosen district', AutoSuggestionItem.fromDistricts([bedok]), 'SEARCH_BY_DISTRICT_SCREEN'],
  ['a chosen state', AutoSuggestionItem.fromState(bedok), 'SELECT_DISTRICTS'],
  ['the state of a saved alert', AutoSuggestionItem.fromState(bedok, undefined, [], true), 'SEARCH_OPTIONS_SCREEN'],
  ['a suggested district', AutoSuggestionItem.fromPlace('D16', 'Bedok', 'DISTRICT'), 'SEARCH_OPTIONS_SCREEN'],
  ['nothing', undefined, 'SEARCH_OPTIONS_SCREEN'],
])('with %s the search options open where it was chosen', (_, item, screen) => {
  const criteria = SearchCriteria.newResidential()
  if (item) criteria.setAutoSuggestionItemAndResetRelatedFields(item)
  expect(getInitialRouteName(criteria)).toBe(screen)
})

const flags = {isLegacyLeadFlowSupported: true, isDslType1AdsEnabled: true, isDefFlowEnabled: false}

test.each([
  ['a promoted project', {isDeveloperProject: true, promotedType: PromotedType.Type1}, false],
  ['another project', {isDeveloperProject: true}, true],
  ['a home, or nothing yet', {}, true],
])('%s follows its own switch to the newer enquiry form', (_, listing, isLegacy) => {
  expect(isLegacyLead(listing, flags)).toBe(isLegacy)
  const opposite = {isLegacyLeadFlowSupported: false, isDslType1AdsEnabled: false, isDefFlowEnabled: true}
  expect(isLegacyLead(listing, opposite)).toBe(!isLegacy)
})
