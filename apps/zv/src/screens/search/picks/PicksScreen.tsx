/*
 * Shows a paged list of picked homes, with an invitation to search when there are none. Each
 * mounted screen has its own view model, which the list reads, the focus effect fills and the rows
 * use when a home is opened. PagedRows chooses between rows, loader, failure and the empty page,
 * while the screen only supplies the pieces. Rows that come into view are handed to reportSeen.
 */
import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {PagedRows} from '@/core/list/PagedRows'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {ContactAgentBottomSheet} from '@zv/actions/contact/ContactAgentBottomSheet'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Banner} from '@zv/kit/display/banner/Banner'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {SearchInvitation} from '@zv/navigation/invitations'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {keyExtractor} from '../results/cards/keyExtractor'
import {AbsoluteLoader} from '../results/list/AbsoluteLoader'
import {ListItem} from '../results/list/ListItem'
import {type OpenedCard, openListing} from '../results/openListing'
import {resultsTexts} from '../results/texts/resultsTexts'
import {picksMembers} from './picksMembers'
import {picksTexts} from './texts/picksTexts'
import {useReportedPicks} from './useReportedPicks'

const ROW_HEIGHT = 450
/** A short list needs no end. */
const MIN_LISTINGS_COUNT = 5

/**
 * Waits for all three sets of texts before handing out the screen, so its first render finds them.
 * If one fails to load, the promise rejects and no screen is given.
 */
export async function loadPicksScreen() {
  await Promise.all([picksTexts.load(), resultsTexts.load(), cardTexts.load()])
  return PicksScreen
}

/** Homes that were picked for the user. */
const PicksScreen = observer(function PicksScreen({navigation}: ScreenProps<'VERAVARIDU_SCREEN'>) {
  const {t} = useLocale()
  const {createPicksViewModel} = useStore(picksMembers)
  // The function is passed without calling it: React runs it on the first render only, so later
  // renders keep the same model and its loaded pages.
  const [picks] = useState(createPicksViewModel)
  const analytics = useAnalytics()
  const reportSeen = useReportedPicks(picks)
  // One contact sheet serves all rows. They share this ref, and the sheet itself stands once,
  // below the list.
  const contactSheetRef: ContactSheetRef = useRef(null)
  // This also makes the first load, as the list is empty when the screen first gains focus. The
  // callback must stay the same between renders: a new one would run the effect again while
  // focused, and after an empty answer that would mean another request.
  useFocusEffect(
    useCallback(() => {
      // Who has done what the empty page advises finds the picks that came of it. Others keep their place.
      if (!picks.data.length && !picks.isLoading) void picks.loadFirst(true)
    }, [picks]),
  )

  // Kept stable because renderItem depends on it; a new function on each render would give the
  // list a new renderItem as well.
  const open = useCallback(
    (card: OpenedCard) => openListing(card, {navigation, viewModel: picks, analytics, currentPage: AnalyticOrigin.VeravAridu}),
    [navigation, picks, analytics],
  )
  // Changes only with the model or the press handler, so a redraw of the screen, for example when
  // a page arrives, doesn't by itself hand the list a new function.
  const renderItem = useCallback(
    ({item, index}: {item: ListingRecord; index: number}) => (
      <ListItem
        item={item}
        index={index}
        viewModel={picks}
        isNewSRPCardsEnabled={false}
        contactSheetRef={contactSheetRef}
        currentPage={AnalyticOrigin.VeravAridu}
        onItemPress={open}
      />
    ),
    [picks, open],
  )
  // The header needs at least one home and the closing banner five, so four homes show the header
  // and no banner. The page takes the full height, and the sheet lies outside the list so that it
  // doesn't scroll away with the rows.
  return (
    <View style={styles.page}>
      <PagedRows
        list={picks}
        keyOf={keyExtractor}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        onViewableChange={reportSeen}
        header={
          picks.data.length ? (
            <Text typography="body/s" color="text/active/secondary" style={styles.why}>
              {t('veravaridu_illustration_title')}
            </Text>
          ) : null
        }
        loading={<AbsoluteLoader />}
        failed={LoadFailure}
        empty={
          <SearchInvitation
            title={t('veravaridu_no_results_title')}
            body={t('veravaridu_no_results_description')}
            originPage={AnalyticOrigin.VeravAridu}
            results={{}}
          />
        }
        end={
          picks.data.length >= MIN_LISTINGS_COUNT ? (
            <View style={styles.end}>
              <Banner theme="green" title={t('veravaridu_footer_title')} />
            </View>
          ) : null
        }
      />
      <ContactAgentBottomSheet ref={contactSheetRef} />
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  why: {paddingHorizontal: 16, paddingVertical: 8},
  end: {padding: 16},
})
