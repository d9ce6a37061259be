/*
 * Draws the rows offered beneath a search field: first a row that searches for the typed text as
 * it stands, then one row for each entry of `suggestions`. Text and suggestions are read from the
 * view model while it renders, so the MobX observer draws again when they change. Presses go out
 * through the two callbacks, and nothing is stored here.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {useLocale} from '../../../hooks/useLocale'
import {useStore} from '../../../hooks/useStore'
import type {Suggestion as SuggestionRow} from '../SearchOptionsViewModel'
import {Suggestion} from './Suggestion'

interface SuggestionsProps {
  onPick: (suggestion: SuggestionRow) => void
  onSearchText: () => void
}

/** The typed text itself, then the places that it may mean. */
export const Suggestions = observer(function Suggestions({onPick, onSearchText}: SuggestionsProps) {
  const {t} = useLocale()
  const {suggestionsContainer, suggestionText} = useAutomationTest().searchOptions
  // Read inside the observed function: a read in a callback would not be tracked and would not
  // cause a redraw.
  const {text, suggestions} = useStore().searchOptionsViewModel
  return (
    <View {...injectViewId(suggestionsContainer)}>
      <Suggestion
        suggestion={{displayText: t('search_for', {keyword: text}), icon: SearchMagnifyingGlassOutline}}
        searchText=""
        onPress={onSearchText}
        id={suggestionText}
      />
      {suggestions.map((suggestion, index) => (
        <Suggestion
          key={`${suggestion.objectType}-${suggestion.objectId}`}
          suggestion={suggestion}
          searchText={text}
          index={index}
          onPress={() => onPick(suggestion)}
          id={suggestionText}
        />
      ))}
    </View>
  )
})
