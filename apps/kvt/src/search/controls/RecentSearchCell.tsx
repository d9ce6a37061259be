import type {Search} from '../Search'
import {getSearchSummary} from '../searchSummary'
import {searchIcon} from '../suggestionIcon'
import {SuggestionCell} from './SuggestionCell'

/** An earlier search in a list, to run once more. */
export const RecentSearchCell = ({search, onPress}: {search: Search; onPress: () => void}) => (
  <SuggestionCell {...getSearchSummary(search)} icon={searchIcon(search)} onPress={onPress} />
)
