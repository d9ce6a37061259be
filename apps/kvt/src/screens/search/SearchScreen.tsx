import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState, type ComponentRef} from 'react'
import {StyleSheet, View, type TextInput} from 'react-native'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {PageHeading} from '@/core/navigation/PageHeading'
import {useBackPress} from '@/core/navigation/useBackPress'
import {Alert} from '@/design-system/alert/Alert'
import {Button} from '@/design-system/button/Button'
import {LiveView} from '@/design-system/internal/Live'
import {logScreen} from '@kvt/analytics/logEvent'
import type {RouteParams} from '@kvt/base/routes'
import {textsFrom} from '@kvt/base/texts'
import {useToggles} from '@kvt/base/Toggles'
import {PageFoot} from '@kvt/kit/PageFoot'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import type {Draft} from '@kvt/search/Draft'
import type {Channel} from '@kvt/search/FiltersModel'
import {MOST_PICKS, picksOf, searchFor, withoutPick, withPick, wordsOf} from '@kvt/search/picks'
import {newSearch, type Search} from '@kvt/search/Search'
import {sendSearchEventsToSegment} from '@kvt/search/sendSearchEventsToSegment'
import type {SuggestionItem} from './fetchSuggestions'
import {SearchBox} from './SearchBox'
import {searchOf} from './searchOf'
import {SearchOptions} from './SearchOptions'
import {Suggestions} from './Suggestions'
import {type Opener, tellOfSearch, type Way} from './tellOfSearch'
import {useShowResults} from './useShowResults'
import {PAUSE, useSuggestions} from './useSuggestions'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Search: Opener &
      Partial<Draft> & {
        /** Of a new search, which begins where none is given. */
        activeChannel?: Channel
        /** What was typed to find another place. */
        text?: string
        /** Everything was taken away on purpose; the filters keep their place until another one is picked. */
        isCleared?: boolean
      }
  }
}

const t = textsFrom({
  search: 'Search',
  select_location: 'Type or choose where to search.',
  multiple_selection_max_choices: `You can search up to ${MOST_PICKS} places at once.`,
})

const NOTICE_MS = 3000

/** Where to search: words, places and stations, a building or a developer. */
export const SearchScreen = observer(function SearchScreen({route, navigation}: ScreenProps<'Search'>) {
  const params: RouteParams['Search'] = route.params ?? {}
  const {search = newSearch(params.activeChannel ?? 'buy'), otherFilters, isNavigateFromSearchFilters: isFromFilters} = params
  const {searchTownshipWithFreeTextDateTime} = useToggles()
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  const [text, setText] = useState(() => params.text ?? wordsOf(search))
  const [notice, setNotice] = useState<string>()
  const showResults = useShowResults()
  const openProject = usePush('ProjectProfile')

  const {isNavigateFromSearchResults = false} = params
  const opener = {isNavigateFromSearchResults, isNavigateFromSearchFilters: isFromFilters}
  const {channel} = search.filters
  const picks = picksOf(search)
  const only = search.type === 'poi' ? 'transportationStation' : picks.length ? 'location' : undefined
  // Until somebody types, the words of the search leave all other ways to choose in sight.
  const typed = text === wordsOf(search) ? '' : text
  const {items, hasFailed, forget} = useSuggestions({text: typed, channel, only})
  const offered = items?.filter(({id, type}) => (!only || type === only) && !picks.some(pick => pick.id === id))

  useEffect(() => {
    logScreen('propertySearch', 'search')
    return focusOnArrival(input)
  }, [])

  useEffect(() => {
    // A search that has been left keeps nothing more.
    const pause = setTimeout(() => navigation.isFocused() && navigation.setParams({text}), PAUSE)
    return () => clearTimeout(pause)
  }, [navigation, text])

  useEffect(() => {
    if (!notice) return
    const end = setTimeout(() => setNotice(undefined), NOTICE_MS)
    return () => clearTimeout(end)
  }, [notice])

  const setSearch = (changed: Search) => navigation.setParams({search: changed})

  function clear() {
    setText('')
    navigation.setParams({search: searchFor(search, {customText: ''}), isCleared: true})
    forget()
    input.current?.focus()
  }

  function remove(id: string) {
    setSearch(withoutPick(search, id))
    if (picks.length === 1) forget()
  }

  function pick(item: SuggestionItem) {
    if (picks.length >= MOST_PICKS) return setNotice(t('multiple_selection_max_choices'))
    const {title, parentNanoId, multilanguagePlace} = item
    const isTownship = multilanguagePlace?.enGB?.level3 || multilanguagePlace?.enGB?.level30
    if (isTownship && !picks.length && Date.now() <= Date.parse(searchTownshipWithFreeTextDateTime)) {
      setText(title)
      setSearch(searchFor(search, {customText: title, place: parentNanoId ? [{placeId: parentNanoId}] : []}))
    } else {
      setText('')
      setSearch(withPick(search, item))
    }
    input.current?.focus()
  }

  function choose(item: SuggestionItem) {
    const chosen = searchOf(item, search)
    if (chosen) finish(chosen, chosen.type === 'customText' ? undefined : 'suggestion')
    else if (item.type === 'development') {
      openProject({id: item.id})
      sendSearchEventsToSegment(searchFor(search, {type: 'development', suggestion: [item]}), isNavigateFromSearchResults)
    } else pick(item)
  }

  /** Events tell of the `way` that has led to it, if any. */
  function finish(chosen: Search, way?: Way) {
    const hasPicks = picksOf(chosen).length > 0
    // Whoever recalls an earlier search from their filters, or takes a building to them, has asked for nothing new.
    const isNew = !isFromFilters || way === 'text' || (way === 'suggestion' && hasPicks)
    if (way && isNew) tellOfSearch(chosen, way, opener)
    // Places and earlier searches lead on to the results, as they do from everywhere; with anything else people go on with their filters.
    if (isFromFilters && way !== 'recent' && !hasPicks) navigation.popTo('SearchFilter', {search: chosen, otherFilters})
    else showResults(chosen)
  }

  function submit() {
    // A building or a developer that stands in the field as it came was picked, not typed.
    const isPicked = text !== '' && text === wordsOf(search) && search.suggestion.length > 0
    if (picks.length || isPicked) finish(search, 'suggestion')
    // Who typed over a building or a developer looks for something else.
    else if (text.trim()) finish(!typed ? search : searchFor(search, {customText: text.trim()}), 'text')
    else {
      setNotice(t('select_location'))
      input.current?.focus()
    }
  }

  /** Whoever changes the places of their filters, or turns from buying to renting, keeps that also by going back. */
  function handBack(): boolean {
    if (!isFromFilters || (params.isCleared && !picks.length)) return false
    navigation.popTo('SearchFilter', {search, otherFilters})
    return true
  }
  useBackPress(handBack)

  return (
    <View style={styles.page}>
      <PageHeading>{t('search')}</PageHeading>
      <SearchBox
        ref={input}
        {...{picks, text, channel}}
        onChangeText={setText}
        onRemove={remove}
        onClear={text || picks.length || items ? clear : undefined}
        onSubmit={submit}
        onBack={() => handBack() || navigation.goBack()}
      />
      <Suggestions
        items={offered}
        hasFailed={hasFailed}
        text={typed}
        only={only}
        onChoose={choose}
        onRecall={earlier => finish(earlier, 'recent')}
        header={<SearchOptions draft={{search, otherFilters}} opener={opener} onChange={navigation.setParams} />}
      />
      <View>
        <LiveView role="alert" style={styles.notice}>
          {notice && (
            <Alert color="dark">
              <Alert.Layout>
                <Alert.Layout.BodyText>{notice}</Alert.Layout.BodyText>
              </Alert.Layout>
            </Alert>
          )}
        </LiveView>
        <PageFoot>
          <Button onPress={submit}>
            <Button.Text>{t('search')}</Button.Text>
          </Button>
        </PageFoot>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  notice: {position: 'absolute', left: 16, right: 16, bottom: '100%', paddingBottom: 12},
})
