/*
 * Shows the latest searches as a row of cards on the home page, and nothing at all when there are
 * none. The searches come from the shared store, so the row follows it. A tap on a card resumes
 * that search, and the link in the title opens the full list.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useStore} from '@/core/store/useStore'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import {searchMembers} from '@kvt/search/RecentSearches'
import {getSearchSummary} from '@kvt/search/searchSummary'
import {searchIcon} from '@kvt/search/suggestionIcon'
import {CardRow, Section} from './Section'
import {t} from './texts'
import {useSearchAgain} from './useSearchAgain'

/**
 * Limits the cards, not what is stored: of 12 searches the first 10 appear here, and the other two
 * in the full list.
 */
const MOST = 10
/**
 * Shared by the log of the link and by `useSearchAgain`, so both taps carry one origin.
 */
const source = 'homeRecentlySearched'

/** What was searched for last, to go on with. */
export const LocalRecentSearches = observer(function LocalRecentSearches() {
  const {items} = useStore(searchMembers).recentSearches
  const openList = usePush('LocalRecentSearchList')
  const searchAgain = useSearchAgain(source)
  // Stands after the hooks, as their number may not change between renders. The title disappears
  // along with the cards.
  if (!items.length) return null

  // Handed to the section only from the third search on: with 2 there is no link, with 3 there is
  // one, although all three cards are in the row already.
  function onShowAll() {
    logEvent('search', {category: 'searchInteractions', action: 'tapOnShowAll', source})
    openList()
  }
  return (
    <Section title={t('recent_searches')} onShowAll={items.length > 2 ? onShowAll : undefined}>
      <CardRow>
        {items.slice(0, MOST).map(search => {
          const {title, label} = getSearchSummary(search)
          return (
            <Card.Pressable
              key={JSON.stringify(search)}
              role="link"
              borderColor="border/inactive/primary"
              style={styles.card}
              onPress={() => searchAgain(search)}
            >
              <View style={styles.title}>
                <Icon icon={searchIcon(search)} width={16} height={16} />
                <Text typography="label/s" numberOfLines={1} style={styles.name}>
                  {title}
                </Text>
              </View>
              <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
                {label}
              </Text>
            </Card.Pressable>
          )
        })}
      </CardRow>
    </Section>
  )
})

/**
 * At 204 wide, two cards take 2 × 204 + 12 = 420 besides the padding, so on a narrower phone the
 * second is cut off at the edge and hints at more.
 */
const styles = StyleSheet.create({
  card: {width: 204, padding: 12, gap: 4},
  title: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flex: 1},
})
