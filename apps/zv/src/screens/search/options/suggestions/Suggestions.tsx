/*
 * Lists what the typed text may lead to, with a notice below when there is nothing to offer or the
 * request failed. Text, suggestions and flags are read from the shared view model inside an
 * observer, so the list follows them as they change. Presses go back to the parent through onPick
 * and onSearchText, and the parent also supplies the marked row and the props for moving through
 * the rows by key.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {useReconnected} from '@/core/loading/useReconnected'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {searchOptionsMembers} from '../searchOptionsMembers'
import type {Suggestion as SuggestionRow} from '../SearchOptionsViewModel'
import {type RowKeys, TEXT_ROW} from './rowKeys.types'
import {Suggestion} from './Suggestion'

/**
 * The first row is known as TEXT_ROW and the suggestions by their index from 0, both in marked and
 * in rowProps. The two have to agree, or the highlight and the keys would point at different rows.
 */
interface SuggestionsProps extends Pick<RowKeys, 'marked' | 'listProps' | 'rowProps'> {
  onPick: (suggestion: SuggestionRow) => void
  onSearchText: () => void
}

/** The typed text itself, then the places that it may mean. */
export const Suggestions = observer(function Suggestions({marked, listProps, rowProps, onPick, onSearchText}: SuggestionsProps) {
  const {t} = useLocale()
  const {suggestionsContainer, suggestionText} = useAutomationTest().searchOptions
  const {searchOptionsViewModel} = useStore(searchOptionsMembers)
  const {text, suggestions, hasSuggestionsFailed, isNoResultsVisible} = searchOptionsViewModel
  // The retry asks for the text as it stands at this render, not for the one whose request failed.
  useReconnected(hasSuggestionsFailed, () => void searchOptionsViewModel.fetchSearchSuggestions({text}))
  // Only for the label of the first row: '  pool ' reads as a search for 'pool', and blanks alone
  // as a search anywhere. The retry and the highlighting use the text untrimmed.
  const words = text.trim()
  return (
    <View {...injectGroupId(suggestionsContainer)}>
      <View {...listProps}>
        <Suggestion
          suggestion={{
            displayText: words ? t('search_for', {keyword: words}) : t('search_anywhere'),
            icon: SearchMagnifyingGlassOutline,
          }}
          isMarked={marked === TEXT_ROW}
          withArrow
          onPress={onSearchText}
          rowProps={rowProps(TEXT_ROW)}
          id={suggestionText}
        />
        {suggestions.map((suggestion, index) => (
          <Suggestion
            key={`${suggestion.objectType}-${suggestion.objectId}`}
            suggestion={suggestion}
            searchText={text}
            isMarked={marked === index}
            onPress={() => onPick(suggestion)}
            rowProps={rowProps(index)}
            id={suggestionText}
          />
        ))}
      </View>
      <LiveView role="status">
        {hasSuggestionsFailed ? (
          <Notice title={t('suggestions_failed_title')} description={t('suggestions_failed_description')} />
        ) : isNoResultsVisible ? (
          <Notice title={t('no_suggestions_title')} description={t('no_suggestions_description')} />
        ) : null}
      </LiveView>
    </View>
  )
})

/**
 * Used for both messages below the list. A failure is tested first, so it is never passed off as a
 * search without results.
 */
function Notice({title, description}: {title: string; description: string}) {
  return (
    <View style={styles.notice}>
      <Text typography="label/s">{title}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {description}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({notice: {gap: 4, paddingHorizontal: 16, paddingVertical: 20}})
