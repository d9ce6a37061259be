import {observer} from 'mobx-react-lite'
import {useEffect, useRef, type ComponentRef, type ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {useStore} from '@/core/store/useStore'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {RecentSearchCell} from '@kvt/search/controls/RecentSearchCell'
import {SuggestionCell} from '@kvt/search/controls/SuggestionCell'
import {searchMembers} from '@kvt/search/RecentSearches'
import type {Search} from '@kvt/search/Search'
import {suggestionIcon} from '@kvt/search/suggestionIcon'
import type {SuggestionItem} from './fetchSuggestions'

const t = textsFrom({
  history: 'Recent searches',
  suggestions_one: '{{count}} suggestion',
  suggestions_other: '{{count}} suggestions',
  none: 'We don’t know a place called “{{text}}”. Search for these words instead.',
  none_location: 'You can only add areas to an area, and we know of none called “{{text}}”.',
  none_transportationStation: 'You can only add stations to a station, and we know of none called “{{text}}”.',
  failed: 'We couldn’t load places. Check your connection, or search for these words instead.',
  train_station: 'Train station',
})

/** Older ones are hardly what somebody looks for here. */
const RECENT = 20

interface SuggestionsProps {
  /** None before anything was typed. */
  items?: readonly SuggestionItem[]
  hasFailed: boolean
  text: string
  /** What has been picked, which nothing else can join. */
  only?: 'location' | 'transportationStation'
  /** Stands above the list until somebody types. */
  header: ReactNode
  onChoose: (item: SuggestionItem) => void
  onRecall: (search: Search) => void
}

/** What the typed text may mean; before that, earlier searches and other ways to choose. */
export const Suggestions = observer(function Suggestions({items, hasFailed, text, only, header, onChoose, onRecall}: SuggestionsProps) {
  const {recentSearches} = useStore(searchMembers)
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  // What fits best comes first. Whoever picks several places goes on where they are.
  useEffect(() => {
    if (text) page.current?.scrollTo({y: 0, animated: false})
  }, [text])
  const recent = items ? [] : recentSearches.items.slice(0, RECENT)
  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissMode}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {!text && !items?.length && header}
      {recent.length > 0 && <Title>{t('history')}</Title>}
      {recent.map((search, index) => (
        <RecentSearchCell key={index} search={search} onPress={() => onRecall(search)} />
      ))}
      <LiveView role="status">{items && items.length > 0 && <Title>{t('suggestions', {count: items.length})}</Title>}</LiveView>
      {items?.map(item => {
        const {id, type, title, subtitle, label} = item
        return (
          <SuggestionCell
            key={`${type}${id}`}
            icon={suggestionIcon(item)}
            title={title}
            label={[label || (type === 'transportationStation' && t('train_station')), subtitle].filter(Boolean).join(' · ')}
            keyword={text}
            onPress={() => onChoose(item)}
          />
        )
      })}
      <LiveView role="status">
        {(hasFailed ? !items?.length : items?.length === 0) && text.trim() !== '' && (
          <Text typography="body/s" style={styles.none}>
            {t(hasFailed ? 'failed' : only ? `none_${only}` : 'none', {text: text.trim()})}
          </Text>
        )}
      </LiveView>
    </ScrollView>
  )
})

const Title = ({children}: {children: string}) => (
  <Text role="heading" aria-level={2} typography="label/m" style={styles.title}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {paddingBottom: 16},
  title: {paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4},
  none: {padding: 16},
})
